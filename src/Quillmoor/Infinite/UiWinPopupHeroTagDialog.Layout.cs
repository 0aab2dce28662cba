namespace Quillmoor;

public sealed partial class UiWinPopupHeroTagDialog
{
    private const string Template = UiWindowStack.WinPrefabPath_PopupHeroTagDialog;
    private const int Columns = 5, Pitch = StandardIconHandler.Size + PartyKit.Gap, ArrowSize = 44, ArrowGap = 120;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UiWinPopupHeroTagDialog win = new();
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Icons("Fighters", PartyRules.Size, out win.HeroSelector),
            Kit.Box("Direction", PartyKit.Inside, ArrowSize,
                Kit.Horizontal("Arrows", ArrowGap, Arrow(), Arrow(), Arrow()).Taken(out win.Arrows)),
            Icons("Heroes", InfiniteRules.PartySize, out win.HeroHolder)).Into(out win.TitleLabel);
    }

    private static SceneObject Arrow() => Kit.Picture("Arrow", "arrow-up", ArrowSize);

    private static SceneObject Icons(string name, int count, out StandardIconDefaultHolders icons)
    {
        int lines = count / Columns, height = lines * Pitch + PartyKit.Margin * 2;
        icons = new() { IconType = HandlerType.Hero };
        for (int i = 0; i < count; i++)
            icons.IconHolders.Add(new($"Hero{i + 1}", (i % Columns - (Columns - 1) / 2f) * Pitch, ((lines - 1) / 2f - i / Columns) * Pitch));
        return Kit.Card(name, PartyKit.Inside, height, [.. icons.IconHolders]).With(icons);
    }

    [Sample]
    private static void Sample()
    {
        UiWinPopupHeroTagDialog window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopupHeroTagDialog>(Template, blur: false);
        List<HeroData> heroes = PartySamples.Heroes();
        window.Init(heroes, [.. heroes, .. PartySamples.Heroes()], (_, _) => { });
        window.Show();
    }
}
