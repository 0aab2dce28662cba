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
            thing.home = thing.LocalPosition;
            thing.Position += thing.Aside;
        }
    }

    internal static void StepHome()
    {
        foreach (SceneObject thing in SetAside) thing.LocalPosition = thing.home;
    }
}
