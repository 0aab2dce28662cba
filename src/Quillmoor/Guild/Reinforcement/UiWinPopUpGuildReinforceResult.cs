/*
 * Announces a finished work on a guild floor. From the completion info Init fills the title, the
 * old and new level, the player's own icon and the list of participants, while the mastery gained
 * comes as a number from the caller. The workers' figures are taken from the finished record as
 * they stand, unlike those of a running work, which are counted up to the present time.
 */
using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

/// <summary>A finished work: the floor's new level, what the player's heroes have learnt, and who has helped.</summary>
public sealed class UiWinPopUpGuildReinforceResult : TallPopUp
{
    private const int NewsHeight = 200;

    public Label TitleBeforeLabel, TitleAfterLabel, MasteryIncreaseLabel, BuildMasteryRewardLabel, TargetFloorLabel, ConfirmButtonLabel;
    public GuildReinforceIconHandler MyReinforceArea;
    public InventoryControllerGuildReinforceInfo SimpleInfoController;

    public static UiWinPopUpGuildReinforceResult Create(GuildReinforceCompleteInfo info, int learnt)
    {
        UiWinPopUpGuildReinforceResult window = Push<UiWinPopUpGuildReinforceResult>();
        window.Init(info, learnt);
        window.Show();
        return window;
    }

    private void Init(GuildReinforceCompleteInfo info, int learnt)
    {
        // FloorLevel is the level from which the work started, and a spec for this floor and level
        // must exist. For a FloorLevel of 3 the target text names 4, and the labels before and
        // after take the spec's Class and Class + 1.
        GuildReinforceSpec left = Specs.FindByFloorTypeAndLevel(info.FloorType, info.FloorLevel)!;
        string floor = NameOf(info.FloorType);
        TitleLabel.Text = floor;
        TargetFloorLabel.Text = string.Format(ConstString.UI_FloorReinforceResultLabel, info.FloorLevel + 1, floor);
        TitleBeforeLabel.Text = $"{floor} {ShortLevel.Of(left.Class)}";
        TitleAfterLabel.Text = ShortLevel.Of(left.Class + 1);
        MasteryIncreaseLabel.Text = ConstString.UI_BuildMasteryIncreased;
        BuildMasteryRewardLabel.Text = MasteryPointProcedure.GetGainLabel(learnt);
        ConfirmButtonLabel.Text = ConstString.Confirm;
        // Stays null when the player took no part. The icon is then hidden and gets no worker,
        // since there is nothing to fill it with.
        GuildReinforceDetailUserInfo? own = info.ParticipatedUserInfos.Find(user => user.UserID == PlayerId);
        MyReinforceArea.Owner.Active = own is not null;
        if (own is not null) MyReinforceArea.UpdateFrom(GuildWorker.Of(own));
        // The player is not left out here, so their own work appears in the card and again in the
        // list.
        SimpleInfoController.CreateListContents(info.ParticipatedUserInfos.Select(GuildWorker.Of));
    }

    [Sample]
    private static void Sample() => Create(GuildWorkSamples.Finished, learnt: 2);

    [Layout("UI2/Window/Guild/WinPopUpGuildReinforceResult")]
    private static SceneObject Layout()
    {
        // The texts get what the icon and three margins leave: one on either side and one between.
        // The two lower lines each divide this width completely, as level before, arrow and level
        // after, or as name and gain, so that their right edges meet.
        const int margin = 16, textWidth = Inside - GuildReinforceIconHandler.Width - margin * 3, value = 90, arrow = 30;
        const int nameFont = 24, valueFont = 26;
        UiWinPopUpGuildReinforceResult win = new();
        SceneObject news = Kit.Card("News", Inside, NewsHeight, Kit.Horizontal("Parts", margin,
            GuildReinforceIconHandler.Build("Own").Into(out win.MyReinforceArea),
            Kit.Vertical("Lines", 20,
                Kit.Title("Floor", 29, width: textWidth, color: Hue.Heading).Into(out win.TargetFloorLabel),
                Kit.Horizontal("Level", 0,
                    Kit.Text("Before", nameFont, width: textWidth - value - arrow, pivot: Pivot.Left).Into(out win.TitleBeforeLabel),
                    Kit.Picture("Arrow", "arrow-right", arrow, color: Hue.Lamp),
                    Kit.Title("After", valueFont, width: value, color: Hue.Gain).Into(out win.TitleAfterLabel)),
                Kit.Horizontal("Mastery", 0,
                    Kit.Text("Name", nameFont, width: textWidth - value, pivot: Pivot.Left).Into(out win.MasteryIncreaseLabel),
                    Kit.Title("Gain", valueFont, width: value).Into(out win.BuildMasteryRewardLabel)))));
        // The card's height is fixed, so the list can take the rest of Room less one gap. A change
        // of NewsHeight makes the list shorter or longer by as much.
        return win.Form(
            [news, InventoryControllerGuildReinforceInfo.Build(Room - NewsHeight - Gap, out win.SimpleInfoController)],
            Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel));
    }
}
