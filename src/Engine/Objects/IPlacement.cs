using System.Numerics;

namespace Drossmere.Engine;

/// <summary>A component that decides where its object stands, and hears when others move it or change the tree around it.</summary>
internal interface IPlacement
{
    void Moved(Vector3 localPosition);

    void ParentChanged();

    void ChildrenChanged();
}
