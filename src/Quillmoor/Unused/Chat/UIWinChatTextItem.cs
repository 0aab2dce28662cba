/*
 * Shows one string as a list row; any other object sets ConnectedData to null and logs an error,
 * while the former text stays on the label.
 */
namespace Quillmoor;

/// <summary>A row for a list of chat lines.</summary>
public sealed class UIWinChatTextItem : BaseListItem
{
    public Label MessageText;

    public string? ConnectedData { get; private set; }

    public override void OnSetItemData(int index, object obj)
    {
        ConnectedData = obj as string;
        if (ConnectedData is null) DebugPellix.LogError("Failed to convert to UIWinChatTextItem.Data");
        else MessageText.Text = ConnectedData;
    }
}
