using System.Numerics;

namespace Hearth;

public sealed partial class SceneObject
{
    private static readonly List<SceneObject> SetAside = [];
    private Vector3 home;

    /// <summary>How far from its place the object is drawn and met by rays, with all below it. For everybody else it stands where it is.</summary>
    public Vector3 Aside
    {
        get;
        set
        {
            if (IsGone) return;
            if (field == default && value != default) SetAside.Add(this);
            else if (field != default && value == default) SetAside.Remove(this);
            field = value;
        }
    }

    internal static void StepAside()
    {
        SetAside.RemoveAll(static thing => thing.IsGone);
        foreach (SceneObject thing in SetAside)
        {
            thing.home = thing.Position;
            thing.Position += thing.Aside;
        }
    }

    /// <summary>The last first, for those that stand in each other.</summary>
    internal static void StepHome()
    {
        for (int i = SetAside.Count - 1; i >= 0; i--) SetAside[i].Position = SetAside[i].home;
    }
}
