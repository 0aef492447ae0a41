using System.Numerics;
using System.Runtime.CompilerServices;

namespace Drossmere.Core;

/// <summary>Keeps objects that come and go often, such as zombies and hits, so that they need not be made anew.</summary>
public sealed class ObjectPool : Component
{
    private readonly Dictionary<Template, TemplateConfig> templates = [];

    /// <summary>Keeps nobody alive who was destroyed while in use, with all that he was part of.</summary>
    private readonly ConditionalWeakTable<SceneObject, TemplateConfig> instances = [];

    private readonly Queue<SceneObject> releaseQueue = new();

    /// <summary>Pooled from the start.</summary>
    public IReadOnlyList<TemplateConfig> TemplateConfigList { get; init; } = [];

    /// <summary>Holds the resting objects; the pool's own object unless another is set.</summary>
    public SceneObject? FreeNode { get; init; }

    /// <summary>
    /// An inactive object to place and switch on; none when all are in use and there may be no more. Of a template that
    /// is not pooled, a plain copy.
    /// </summary>
    public SceneObject? GetFreeObject(Template template) =>
        templates.TryGetValue(template, out var config) && config.PoolCapacity != 0 ? Take(config) : template.Make();

    /// <summary>Takes an object back, or destroys it when it is not the pool's.</summary>
    public void SetFreeObject(SceneObject instance)
    {
        if (instance.IsEnding)
        {
            instances.Remove(instance);
        }
        else if (instances.TryGetValue(instance, out var config))
        {
            Rest(config, instance);
        }
        else
        {
            SceneObject.Destroy(instance);
        }
    }

    public void RegisterTemplate(Template template, int preloadNumber, bool willGrow, int capacity) =>
        Register(new TemplateConfig { Template = template, PreloadNumber = preloadNumber, WillGrow = willGrow, PoolCapacity = capacity });

    public bool CheckTemplateInPool(Template template) => templates.ContainsKey(template);

    /// <summary>Forgets a template; its resting objects are destroyed one a frame.</summary>
    public void ReleaseInstance(Template template)
    {
        if (templates.Remove(template, out var config))
        {
            while (config.Free.TryDequeue(out var instance))
            {
                releaseQueue.Enqueue(instance);
            }
        }
    }

    protected override void OnCreated()
    {
        foreach (var config in TemplateConfigList)
        {
            Register(config);
        }
    }

    protected override void OnUpdate()
    {
        if (releaseQueue.TryDequeue(out var instance))
        {
            Discard(instance);
        }
    }

    private void Register(TemplateConfig config)
    {
        templates.Add(config.Template, config);
        config.Holder = new SceneObject(config.Template.Name, FreeNode ?? Object);
        for (var i = 0; i < config.PreloadNumber; i++)
        {
            Make(config);
        }
    }

    private void Make(TemplateConfig config)
    {
        var instance = config.Template.Make();
        instances.Add(instance, config);
        Rest(config, instance);
    }

    private void Rest(TemplateConfig config, SceneObject instance)
    {
        if (config.Free.Contains(instance))
        {
            return;
        }

        var isForgotten = templates.GetValueOrDefault(config.Template) != config;
        if (isForgotten || config.Free.Count >= config.PoolCapacity)
        {
            Discard(instance);
            return;
        }

        instance.Active = false;
        instance.SetParent(config.Holder, keepWorldPlace: false);
        instance.Position = Vector3.Zero;
        config.Free.Enqueue(instance);
    }

    private SceneObject? Take(TemplateConfig config)
    {
        if (config.Free.Count == 0 && config.WillGrow)
        {
            Make(config);
        }

        while (config.Free.TryDequeue(out var instance))
        {
            if (instance.IsAlive())
            {
                instance.SetParent(null, keepWorldPlace: false);
                return instance;
            }

            instances.Remove(instance);
        }

        return null;
    }

    private void Discard(SceneObject instance)
    {
        instances.Remove(instance);
        instance.Active = false;
        SceneObject.Destroy(instance);
    }

    /// <summary>How many objects of a template are kept.</summary>
    public sealed class TemplateConfig
    {
        public required Template Template { get; init; }

        public int PreloadNumber { get; init; } = 20;

        /// <summary>Whether there may be more when all are in use.</summary>
        public bool WillGrow { get; init; } = true;

        /// <summary>The most resting objects; 0 pools none.</summary>
        public int PoolCapacity { get; init; }

        internal Queue<SceneObject> Free { get; } = new();

        internal SceneObject? Holder { get; set; }
    }
}
