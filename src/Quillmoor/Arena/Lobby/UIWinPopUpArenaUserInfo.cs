/*
 * Pushes a window about one ranker, given an ArenaPlayerInfo. Create hands the name, mascot, rank,
 * score and heroes to the inherited Open. Layout makes PartyRules.Size hero places and keeps their
 * icons in PartyMemberIcons, scaled down or up by PartyKit.PopUpIconScale.
 */
namespace Quillmoor;

/// <summary>A player of an arena, with the party that one would meet.</summary>
public sealed class UIWinPopUpArenaUserInfo : RankerWindow
{
    public static UIWinPopUpArenaUserInfo Create(ArenaPlayerInfo userInfo)
    {
        UIWinPopUpArenaUserInfo window = Push<UIWinPopUpArenaUserInfo>();
        window.Open(userInfo.UserName, userInfo.Mascot, userInfo.Rank, userInfo.Score, userInfo.GetHeroes());
        return window;
    }

    [Sample]
    private static void Sample() => Create(ArenaSamples.Player(2));

    [Layout("UI2/Window/Arena/WinPopUpArenaUserInfo")]
    private static SceneObject Layout()
    {
        UIWinPopUpArenaUserInfo win = new();
        return Form(win, Kit.Box("Heroes", Kit.PopUpInside, StandardIconHandler.Size,
            HeroPicker.BuildPlaces(PartyRules.Size, out win.PartyMemberIcons).Scaled(PartyKit.PopUpIconScale)));
    }
}
