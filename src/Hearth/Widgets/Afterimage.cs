namespace Hearth;

/// <summary>Shows for a while longer what is about to go, as it looked at that moment, with pictures that go too. It takes no touches.</summary>
public sealed class Afterimage : Widget
{
    private QuadList picture = new();

    protected override Vector2 OwnSize => default;

    /// <summary>
    /// Makes one of everything from an object down, in a panel of its own. It stands still until somebody moves it, and stays until it is
    /// destroyed.
    /// </summary>
    public static SceneObject? Of(SceneObject shown, int panelDepth)
    {
        if (shown.FindAbove<InterfaceRoot>() is not { } root) return null;
        Afterimage image = new() { picture = Pictures.Keep(shown) };
        foreach (QuadBatch run in image.picture.Runs) run.Texture?.Hold();
        return new("Afterimage", root.Owner) { new Panel { Depth = panelDepth }, image };
    }

    public override void Draw(QuadCanvas canvas) => canvas.Add(picture);

    protected override void Build(QuadList quads) { }

    protected internal override void Destroyed()
    {
        base.Destroyed();
        foreach (QuadBatch run in picture.Runs) run.Texture?.LetGo();
    }
}
