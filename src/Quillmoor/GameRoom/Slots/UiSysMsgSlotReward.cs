/*
 * Shows one winning line as a plank that slides in, and tells the slot machine when it goes.
 * CreateAndPushMessage fills the message and pushes it; Show and Hide are its entrance and its
 * end. SlotMachinePlay counts the messages it has pushed and starts nothing new until each has
 * reported back from Hide.
 */
namespace Quillmoor;

/// <summary>What a line of the slot machine has won.</summary>
public sealed class UiSysMsgSlotReward : UiSystemMessageBase
{
    private const string Path = "UI2/SystemMessage/UiSysMsgSlotReward";
    private const float SlideSeconds = .3f, PlaceY = -450;
    private static readonly Vector3 HidingPos = new(300, PlaceY, 0), ShowingPos = new(-150, PlaceY, 0);

    public SlotMarkIcon Icon;
    public Label MessageLabel;
    private SlotMachinePlay? play;

    /// <summary>The machine waits for it.</summary>
    public override bool IsNews => false;

    public static void CreateAndPushMessage(ArcadeSlotSpec mark, int stake, SlotMachinePlay? play)
    {
        UiSysMsgSlotReward message = Templates.Create<UiSysMsgSlotReward>(Path)!;
        message.play = play;
        // The amount comes from the same PrizeOf that SlotMachinePlay credits from, so text and
        // account agree.
        message.MessageLabel.Text = TextOf(mark, SlotMachineRules.PrizeOf(mark, stake).Amount);
        message.Icon.IconImageSet(mark);
        message.Push();
    }

    public override void Show()
    {
        Owner.LocalPosition = HidingPos;
        Tween.Move(Owner, ShowingPos, SlideSeconds, Clock.Real);
    }

    public override void Hide()
    {
        // Skipping this call would leave the machine's count above 0 and its buttons locked.
        // Icon.Mark was set by IconImageSet when the message was created.
        if (play.Exists()) play.OnRewardDismissed(isFreeSpin: Icon.Mark!.BonusType == BonusType.FreeSpin);
        End();
    }

    /// <summary>
    /// The jackpot's text carries no amount, and whatever is not listed reads as a free spin.
    /// </summary>
    private static string TextOf(ArcadeSlotSpec mark, int amount) => mark.BonusType switch
    {
        BonusType.Jackpot => ConstString.UI_GameRoom_RewardNotice_Jackpot,
        BonusType.Medal => $"{ConstString.Medal} {ConstString.UI_GameRoom_RewardMessage_x}{amount:#,##0} {ConstString.UI_GameRoom_RewardMessage}",
        BonusType.Gold => $"{ConstString.Gold} {amount} {ConstString.UI_GameRoom_RewardMessage}",
        BonusType.Stamina => $"{ConstString.Stamina} {amount} {ConstString.UI_GameRoom_RewardMessage}",
        _ => $"{ConstString.FreeSpin} {ConstString.UI_GameRoom_RewardMessage}",
    };

    [Sample]
    private static void Sample() => CreateAndPushMessage(Game.ArcadeSlotSpec.SpecList[1], stake: 25, play: null);

    [Layout(Path)]
    private static SceneObject Layout()
    {
        // The plank sits 150 to the right of its owner, which cancels ShowingPos.X: it rests at 0
        // and comes in from 450. The text gets 600 - 88 - 60 = 452.
        const int width = 600, height = 124, iconSize = 88, margin = 20;
        UiSysMsgSlotReward message = new() { MessageType = UiSystemMessageController.MessageType.SlotReward, ShowingDurationSec = 2 };
        return new SceneObject("UiSysMsgSlotReward")
        {
            message,
            new Panel { Depth = PanelDepth, TakesTouches = false },
            Kit.Picture("Plank", "notice", width, height).At(-ShowingPos.X, 0).With(Kit.Horizontal("Parts", margin / 2,
                SlotMarkIcon.Build(iconSize).Into(out message.Icon),
                Kit.Title("Message", 35, width: width - iconSize - margin * 3, color: Hue.Heading).Into(out message.MessageLabel))),
        };
    }
}
