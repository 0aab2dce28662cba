namespace Quillmoor;

public sealed partial class QuestNotiIconControl
{
    public const int Size = 38;

    /// <summary>A mark with the picture of that name, hidden until there is something to do.</summary>
    public static SceneObject Build(string name, string picture, out QuestNotiIconControl mark)
    {
        mark = new() { Glow = Kit.Picture("Glow", picture, Size) };
        mark.Glow.Get<Sprite>()!.Alpha = .5f;
        return new SceneObject(name) { new Sprite { SpriteName = picture, Width = Size, Height = Size }, mark, mark.Glow }.Hidden();
    }
}
