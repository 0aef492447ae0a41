namespace Drossmere.Content.Levels;

/// <summary>Lets things that are drawn as standing still be seen while a clip stretches their object.</summary>
internal sealed class SeenMoving : Component
{
    private Vector3 scale = Vector3.One;

    protected override void OnLateUpdate()
    {
        if (Object.LocalScale == scale)
        {
            return;
        }

        scale = Object.LocalScale;
        foreach (var drawable in Object.GetAllBelow<Drawable>().Where(drawable => drawable.IsStill))
        {
            App.Current.Get<RenderWorld>().Touch(drawable);
        }
    }
}
