namespace Quillmoor;

public sealed partial class QuestNotiIconControl
{
    private const int Size = 38;

    /// <summary>A mark with the picture of that name, hidden until there is something to do.</summary>
    public static SceneObject Build(string name, float x, float y, string picture, out QuestNotiIconControl mark)
    {
        mark = new() { Glow = Kit.Picture("Glow", 0, 0, picture, Size) };
        mark.Glow.Get<Sprite>()!.Alpha = .5f;
        return new SceneObject(name, x, y) { new Sprite { SpriteName = picture, Width = Size, Height = Size }, mark, mark.Glow }.Hidden();
    }
}
