namespace Quillmoor;

/// <summary>A player of an arena, with the party that one would meet.</summary>
public sealed class UIWinPopUpArenaUserInfo : RankerWindow
{
    private const string Template = UiWindowStack.WinPrefabPath_WinArenaUserInfo;

    public static UIWinPopUpArenaUserInfo Create(ArenaPlayerInfo userInfo)
    {
        UIWinPopUpArenaUserInfo window = MainUiConnector.Instance.WindowStack.PushWindow<UIWinPopUpArenaUserInfo>(Template);
        window.Open(userInfo.UserName, userInfo.Mascot, userInfo.Rank, userInfo.Score, userInfo.GetHeroes());
        return window;
    }

    [Sample]
    private static void Sample() => Create(ArenaSamples.Player(2));

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UIWinPopUpArenaUserInfo win = new();
        return Form(win, Kit.Box("Heroes", Kit.PopUpInside, StandardIconHandler.Size,
            HeroPicker.BuildPlaces(PartyRules.Size, out win.PartyMemberIcons).Scaled(PartyKit.PopUpIconScale)));
    }
}
