/*
 * Offers the runes marked as UserCreated, each made up to look as it will with the player's name
 * on it. Create fills the icons before Offer selects one. Confirming asks once more, then Claim
 * sends the choice to the server, and its answer marks the grand slam as rewarded and thanks the
 * player.
 */
namespace Quillmoor;

/// <summary>Who has won in every grade chooses the rune that will bear their name.</summary>
public sealed class UIWinPopUpHonorArenaSelectRewardRune : HonorPrizeWindow
{
    public StandardIconDefaultHolders RuneIcons;
    private int achievedSeasonIndex;

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <param name="achievedSeasonIndex">Of the grand slam.</param>
    public static UIWinPopUpHonorArenaSelectRewardRune Create(int achievedSeasonIndex)
    {
        UIWinPopUpHonorArenaSelectRewardRune window = Push<UIWinPopUpHonorArenaSelectRewardRune>();
        window.achievedSeasonIndex = achievedSeasonIndex;
        IEnumerable<ItemGenBaseSpec> runes = Game.ItemGenSpec.GetAllIItemSpecs().Where(spec => spec.UserCreated);
        // Zip ends with the shorter side: of seven runes and five places, the last two runes would
        // not be shown.
        foreach ((StandardIconHandler icon, ItemGenBaseSpec spec) in window.RuneIcons.Icons.Zip(runes))
            icon.UpdateFrom(MakeRune(spec), forDisplay: true);
        window.Offer(ConstString.UI_HonorArena_SelectRewardRune, ConstString.UI_HonorArena_SelectRewardRuneDescription, window.RuneIcons);
        return window;
    }

    public override void OnIconClicked(StandardIconHandler icon, bool isLongPress)
    {
        // A long press shows the details and leaves the selection alone.
        if (isLongPress) UiWinPopUpEquipDetail.CreateForArenaResult(icon.TargetItemData);
        else base.OnIconClicked(icon, isLongPress);
    }

    public override void OnClickedConfirmButton()
    {
        if (SelectedIcon?.TargetItemData is not { } rune) return;
        // The rune's name in the language table is itself a format, which takes the player's name.
        string name = string.Format(Game.ItemNameLangSpec.FindByName(rune.BaseSpec!.UiNameId), Account.UserName);
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_HonorArena_SelectRewardRuneConfirm, name), () => Claim(rune.BaseItemIndex, name));
    }

    /// <summary>
    /// Made for display: Claim sends the rune's base index, not this instance.
    /// </summary>
    private static ItemInstance MakeRune(ItemGenBaseSpec spec)
    {
        ItemInstance rune = Game.ItemGenSpec.CreateVanillaItem(spec, fromGacha: true);
        rune.InnerGrade = ItemInnerGrade.Grade6;
        rune.SuperGrandSlammerName = Account.UserName;
        rune.Initialize();
        return rune;
    }

    private void Claim(int runeIndex, string name) => Game.Network.HonorArena.SetSuperGrandSlamRune(runeIndex, () =>
    {
        // HonorArenaWinnerInfoSettingControl passes this season on as the last one claimed when it
        // looks for a grand slam to reward. It is stored once the server has accepted, so a failed
        // request leaves the claim open.
        Account.SetHonorArenaSuperGrandSlamSeasonIndex(achievedSeasonIndex);
        Game.PlayerData.MailBox.UpdateNow();
        Thank(string.Format(ConstString.UI_HonorArena_SelectRewardRuneDone, name));
    });

    [Layout("UI2/Window/HonorArena/WinPopUpHonorArenaSelectRewardRune")]
    private static SceneObject Layout()
    {
        UIWinPopUpHonorArenaSelectRewardRune win = new();
        return Form(win, HandlerType.Equipment, out win.RuneIcons);
    }

    [Sample]
    private static void Sample() => Create(achievedSeasonIndex: 5);
}
