namespace Quillmoor;

public static class ClipboardProcedure
{
    /// <summary>Copies an id or a code, and says so: nothing else would show it.</summary>
    public static void Copy(string text)
    {
        Host.Current.Clipboard = text;
        UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_Copied);
    }
}
