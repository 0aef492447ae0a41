using Drossmere.Core;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Makes the models of all screens when the game scene wakes, in a fixed order, and finds them by their class. A model
/// is found once it is set up; while it sets itself up it finds only those before it.
/// </summary>
public sealed class ViewModelManager : Component
{
    private static readonly EngineLogger Logger = new(typeof(ViewModelManager));

    private readonly List<IViewModel> models = [];
    private readonly Dictionary<Type, IViewModel> viewModelContainer = [];

    public static ViewModelManager Instance => App.Current.Scenes.Manager<ViewModelManager>();

    /// <summary>Makes the models, in the order in which they are set up.</summary>
    public IReadOnlyList<Func<IViewModel>> Recipes { get; init; } = [];

    /// <summary>The model of a screen, for whoever comes after all models are set up.</summary>
    public static T Model<T>() where T : class, IViewModel =>
        Instance.GetViewModel<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} yet");

    /// <summary>The same while models are set up: null for those that come later.</summary>
    public T? GetViewModel<T>() where T : class, IViewModel => (T?)viewModelContainer.GetValueOrDefault(typeof(T));

    /// <summary>Adds a model later; there is one of a class.</summary>
    public void RegisterViewModel<T>(T vm) where T : class, IViewModel
    {
        if (viewModelContainer.ContainsKey(typeof(T)))
        {
            Logger.Warn("{0} already registered", typeof(T).Name);
            return;
        }

        models.Add(vm);
        Guard.Run(vm, vm.Initialize);
        BindingManager.Instance.AddSource(vm, vm.ViewModel);
        viewModelContainer[typeof(T)] = vm;
    }

    public void UnegisterViewModel<T>(T vm) where T : class, IViewModel
    {
        if (!viewModelContainer.Remove(typeof(T)))
        {
            Logger.Warn("{0} not valid", typeof(T).Name);
            return;
        }

        models.Remove(vm);
        vm.Release();
        BindingManager.Instance.RemoveSource(vm);
    }

    protected override void OnCreated()
    {
        ScreenManagerEx.Instance.Initialize();
        models.AddRange(Recipes.Select(make => make()));
        foreach (var model in models.ToArray())
        {
            BindingManager.Instance.AddSource(model, model.ViewModel);
            Guard.Run(model, model.Initialize);
            viewModelContainer[model.GetType()] = model;
        }
    }

    protected override void OnDestroyed()
    {
        foreach (var model in models)
        {
            BindingManager.Instance.RemoveSource(model);
            Guard.Run(model, model.Release);
        }

        models.Clear();
        viewModelContainer.Clear();
    }
}
