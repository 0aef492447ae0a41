using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>Hands out markers and effects and takes them back. Templates that are not pooled give a fresh copy each time.</summary>
public sealed class ParticlePool : Component
{
    public required ObjectPool fxPool { get; init; }

    /// <summary>None, with a line in the log, when no scene has one.</summary>
    public static ParticlePool? Instance
    {
        get
        {
            var pool = App.Current.Scenes.Single<ParticlePool>();
            if (pool == null)
            {
                Log.Warning("Can not find ParticlePool instance");
            }

            return pool;
        }
    }

    /// <summary>Makes an effect that comes back here by itself when its last particle is gone.</summary>
    public static SceneObject Passing(string name, ParticleSystem particles)
    {
        var effect = new SceneObject(name);
        effect.Add(particles).Ended += () => Instance?.RecycleFx(effect);
        return effect;
    }

    /// <summary>An effect at a place of the scene; none when all copies are in use.</summary>
    public SceneObject? CreateFx(Template template, Vector3 position, Quaternion? rotation = null, SceneObject? parent = null)
    {
        if (fxPool.GetFreeObject(template) is not { } effect)
        {
            return null;
        }

        if (parent != null)
        {
            effect.SetParent(parent);
        }

        effect.Position = position;
        effect.Rotation = rotation ?? effect.Rotation;
        effect.Active = true;
        return effect;
    }

    /// <summary>An effect in the middle of an object, turned and scaled like it.</summary>
    public SceneObject? CreateFx(Template template, SceneObject parent)
    {
        if (fxPool.GetFreeObject(template) is not { } effect)
        {
            return null;
        }

        effect.SetParent(parent, keepWorldPlace: false);
        effect.LocalPosition = Vector3.Zero;
        effect.LocalRotation = Quaternion.Identity;
        effect.LocalScale = Vector3.One;
        effect.Active = true;
        return effect;
    }

    /// <summary>Pools a template that is not pooled yet, then does the same as <see cref="CreateFx(Template, Vector3, Quaternion?, SceneObject?)"/>.</summary>
    public SceneObject? CreateFxDynamic(Template template, Vector3 position, Quaternion? rotation = null, SceneObject? parent = null)
    {
        if (!CheckHasTemplate(template))
        {
            fxPool.RegisterTemplate(template, 1, willGrow: true, capacity: 3);
        }

        return CreateFx(template, position, rotation, parent);
    }

    /// <summary>An effect that only cameras of one layer see, and that waits no longer than it must.</summary>
    public SceneObject? SkillPreviewCreateFx(Template template, Vector3 position, Quaternion rotation, int layer)
    {
        if (CreateFx(template, position, rotation) is not { } effect)
        {
            return null;
        }

        SetLayer(effect, layer);
        effect.Get<ParticleSmoothStop>()?.DelayPlay();
        return effect;
    }

    public void RecycleFx(SceneObject? instance)
    {
        if (instance.IsAlive())
        {
            fxPool.SetFreeObject(instance);
        }
    }

    /// <summary>Pools a template of which there are never more than so many copies.</summary>
    public void RegisterTemplate(Template template, int number) => fxPool.RegisterTemplate(template, number, willGrow: false, capacity: number);

    public bool CheckHasTemplate(Template template) => fxPool.CheckTemplateInPool(template);

    private static void SetLayer(SceneObject effect, int layer)
    {
        effect.Layer = layer;
        foreach (var child in effect.Children)
        {
            SetLayer(child, layer);
        }
    }
}
