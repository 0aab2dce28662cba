namespace Quillmoor;

public sealed partial class UiWinPolicyAgreement
{
    private const int Height = 980;

    [Layout(UiWindowStack.WinPrefabPath_PolicyAgreement)]
    private static SceneObject Layout()
    {
        UiWinPolicyAgreement win = new();
        SceneObject made = Kit.Window(win, Kit.WindowWidth, Height, null,
            UiScrollTextBox.Build("Rules", -6, 76, 570, 700).Into(out win.InfoText),
            new SceneObject("Agree", 0, -326)
            {
                new TouchBox { Width = 560, Height = 60 },
                new Button { Clicked = win.OnAgreed },
                Kit.Picture("Box", -256, 0, "input", 46, 46),
                Kit.Picture("Tick", -256, 2, "tick", 36).Into(out win.CheckFlagSprite),
                Kit.Text("Label", -218, 0, 24, width: 480, pivot: Pivot.Left).Into(out win.AgreeLabel),
            },
            Kit.Button("Cancel", -133, -410, 240, Tone.Wood, win.OnCancel).Into(out win.CancelButtonText),
            Kit.Button("OK", 133, -410, 240, Tone.Leaf, win.OnConfirm).Into(out win.ConfirmButtonText));
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }

    [Sample]
    private static void Sample() => Create(WindowSamples.Nothing);
}
