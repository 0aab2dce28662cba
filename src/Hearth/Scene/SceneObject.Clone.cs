namespace Hearth;

public sealed partial class SceneObject
{
    /// <summary>
    /// A copy with all that a layout sets: public fields and properties, handlers (closures too) and children. Private state starts afresh,
    /// and what Created has made on the original is made again by the copy's own.
    /// </summary>
    public SceneObject Clone(SceneObject? parent = null)
    {
        SceneObject copy = Scene.Build(() => new CloneMap().Copy(this), parent);
        if (!copy.Name.EndsWith("(Clone)", StringComparison.Ordinal)) copy.Name += "(Clone)";
        return copy;
    }
}
