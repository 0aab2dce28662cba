namespace Quillmoor;

/// <summary>The two buttons at the foot of the windows that a new player meets before the inn.</summary>
internal static class AnswerPair
{
    private const int Width = 240, Gap = 26;

    public static SceneObject Left(string name, Action clicked, float y) => Kit.Button(name, Width, Tone.Wood, clicked).At(-(Width + Gap) / 2f, y);

    public static SceneObject Right(string name, Action clicked, float y) => Kit.Button(name, Width, Tone.Leaf, clicked).At((Width + Gap) / 2f, y);
}
