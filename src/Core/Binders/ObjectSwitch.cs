namespace Drossmere.Core;

/// <summary>Several objects of which the chosen ones are shown and the others hidden.</summary>
internal sealed class ObjectSwitch
{
    private readonly SceneObject[] objects;
    private readonly BitArraySlim chosen;

    public ObjectSwitch(IEnumerable<SceneObject> objects)
    {
        this.objects = objects.Distinct().ToArray();
        chosen = new BitArraySlim(this.objects.Length);
    }

    public void Choose(IEnumerable<SceneObject> wanted)
    {
        chosen.SetAll(false);
        foreach (var target in wanted)
        {
            chosen[Array.IndexOf(objects, target)] = true;
        }
    }

    public void Apply()
    {
        for (var i = 0; i < objects.Length; i++)
        {
            BindingUtility.SetObjectActive(objects[i], chosen[i]);
        }
    }

    public void Show(IEnumerable<SceneObject> wanted)
    {
        Choose(wanted);
        Apply();
    }
}
