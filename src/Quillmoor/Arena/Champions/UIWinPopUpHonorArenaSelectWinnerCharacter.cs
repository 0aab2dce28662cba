/*
 * Lets the winner choose one hero of the winning party. Create shows that party and remembers the
 * season and the callback. Once the choice is confirmed and the server has accepted it, Claim
 * stores the champion, has the hero in the owner's room replaced and thanks the player.
 */
namespace Quillmoor;

/// <summary>The winner of the last season chooses the hero who takes the seat of honor in every inn.</summary>
public sealed class UIWinPopUpHonorArenaSelectWinnerCharacter : HonorPrizeWindow
{
    public StandardIconDefaultHolders PartyMemberIcons;
    private int lastSeasonIndex;
    private Action? callback;

    /// <param name="party">The one that has won.</param>
    /// <param name="callback">Runs after the choice.</param>
    public static UIWinPopUpHonorArenaSelectWinnerCharacter Create(int lastSeasonIndex, HeroInfo[] party, Action? callback)
    {
        UIWinPopUpHonorArenaSelectWinnerCharacter window = Push<UIWinPopUpHonorArenaSelectWinnerCharacter>();
        window.lastSeasonIndex = lastSeasonIndex;
        window.callback = callback;
        window.PartyMemberIcons.ShowArenaParty(party);
        window.Offer(ConstString.UI_HonorArena_SelectWinnerCharacterTitle, ConstString.UI_HonorArena_SelectWinnerCharacterDescription,
            window.PartyMemberIcons);
        return window;
    }

    public override void OnClickedConfirmButton()
    {
        if (SelectedIcon?.HeroIconControl.TargetHeroData is { } hero)
            UiWinSimpleConfirm.CreateB1(ConstString.UI_HonorArena_SelectWinnerCharacterConfirm, () => Claim(hero.HeroSpec.UniqueName));
    }

    private void Claim(string uniqueName) => Game.Network.HonorArena.SetWinnerMascotCharacter(uniqueName, () =>
    {
        AccountData account = Game.PlayerData.AccountData;
        // Has to come before SetWinnerCharacter, which compares the stored season with the
        // server's. With the last season stored, it takes the champion from the account data and
        // needn't fetch it.
        account.SetHonorArenaMascotInfo(uniqueName, lastSeasonIndex, account.UserName);
        Game.HonorArenaBoastingManager.SetWinnerCharacter();
        // The callback runs when the thanks are closed, so a window that it opens doesn't cover
        // them. Closing this window without a claim doesn't run it.
        Thank(ConstString.UI_HonorArena_SelectWinnerCharacterDone, callback);
    });

    [Layout("UI2/Window/HonorArena/WinPopUpHonorArenaSelectWinnerCharacter")]
    private static SceneObject Layout()
    {
        UIWinPopUpHonorArenaSelectWinnerCharacter win = new();
        return Form(win, HandlerType.Hero, out win.PartyMemberIcons);
    }

    [Sample]
    private static void Sample() => Create(lastSeasonIndex: 1, ArenaSamples.Player(0).Party, callback: null);
}
