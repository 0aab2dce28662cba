/*
 * Shows another player's name, mascot, rank, score and party. Create turns the party's hero infos
 * into hero data that isn't the user's own, and passes it to the ranker window's Open together
 * with the rest.
 */
namespace Quillmoor;

/// <summary>A player of the endless dungeon, with all that they went in with.</summary>
public sealed class UiWinPopupInfiniteUserInfo : RankerWindow
{
    public static UiWinPopupInfiniteUserInfo Create(InfinitePlayerInfo userInfo)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        UiWinPopupInfiniteUserInfo window = Push<UiWinPopupInfiniteUserInfo>();
        // OfType leaves out empty places, so fewer icons may be filled than there are holders.
        window.Open(userInfo.UserName, userInfo.Mascot, userInfo.Rank, userInfo.Score,
            [.. userInfo.Party.OfType<HeroInfo>().Select(hero => heroes.CreateHeroDataFromHeroInfo(hero, isMine: false))]);
        return window;
    }

    [Layout("UI2/Window/Infinite/WinPopupInfiniteUserInfo")]
    private static SceneObject Layout()
    {
        // The icon list must exist before RowsOfFive, which writes into its IconHolders.
        UiWinPopupInfiniteUserInfo win = new() { PartyMemberIcons = new() { IconType = HandlerType.Hero } };
        SceneObject heroes = PartyKit.RowsOfFive("Heroes", InfiniteRules.PartySize, PartyKit.PopUpIconScale, out win.PartyMemberIcons.IconHolders);
        return Form(win, heroes.With(win.PartyMemberIcons));
    }

    [Sample]
    private static void Sample() => Create(InfiniteSamples.Player());
}
