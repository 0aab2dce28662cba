namespace Quillmoor;

/// <summary>The line above a letter that says whom it is from, or for.</summary>
internal static class LetterAddress
{
    public const int Height = 44;

    private const int CaptionWidth = 72, NameWidth = 290;

    public static SceneObject Build(out Label caption, out Label name)
    {
        SceneObject made = Kit.Horizontal("Who", 8,
            Kit.Picture("Stamp", "mail", Height),
            Kit.Text("Caption", 23, width: CaptionWidth, color: Hue.Second).Into(out caption),
            Kit.Title("Name", 27, width: NameWidth, pivot: Pivot.Left).Into(out name));
        name.ReadsMarkup = false;
        return made;
    }
}
