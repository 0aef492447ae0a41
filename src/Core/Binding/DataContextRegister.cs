namespace Drossmere.Core;

/// <summary>Gives the data context of its object the model that is registered under a name, as soon as there is one.</summary>
public sealed class DataContextRegister : Component
{
    private IDataContext? dataContext;

    public required string RequiredSource { get; init; }

    protected override void OnCreated()
    {
        dataContext = Get<IDataContext>();
        if (dataContext == null)
        {
            Log.Error($"No data context ({this})");
            return;
        }

        BindingManager.Instance.AddDataContext(dataContext, RequiredSource);
    }

    protected override void OnDestroyed() => BindingManager.Instance.RemoveDataContext(dataContext);
}
