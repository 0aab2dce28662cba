namespace Quillmoor;

/// <summary>A line of the settings: what is set, and the buttons to set it.</summary>
internal static class SettingRow
{
    public const int Width = 608, Height = 66, ButtonHeight = 54;
    private const int Margin = 18, ChoiceWidth = 356, Gap = 8;

    public static SceneObject Build(string name, out Label title, params ReadOnlySpan<SceneObject> buttons) =>
        Kit.Group(name,
            Kit.Text("Title", 24, width: Width - ChoiceWidth - Margin * 2 - Gap, pivot: Pivot.Left).At(Margin - Width / 2f, 0).Into(out title))
                .With(buttons);

    /// <summary>One of several buttons that share the right part of the line.</summary>
    public static SceneObject Choice(string name, int place, int count, Action clicked)
    {
        int width = Kit.Share(ChoiceWidth, count, Gap);
        float x = Width / 2f - Margin - ChoiceWidth + width / 2f + place * (width + Gap);
        return Kit.Choice(name, width, clicked, height: ButtonHeight).At(x, 0);
    }
}
