/*
 * Shows one participant of a floor work with name, mascot, mastery, speed, boosts and the heroes
 * sent. It is opened through GuildWorker, either with details just fetched for a running work or
 * with the record of a finished one, and isCompletedWork tells the two apart. The player's own
 * entry in a running work offers the button to speed it up. The info is kept for that button,
 * whose callback raises the count in it and on the label.
 */
namespace Quillmoor;

/// <summary>The heroes that one member has sent. The player can speed up their own work here.</summary>
public sealed class UiWinPopUpGuildReinforceUserInfo : UiWindow
{
    public Label TitleLabel, UserNameLabel, PowerLabel, SpeedLabel, AccelerationCountLabel, AccelerationButtonLabel, ConfirmButtonLabel;
    public UITexture MascotIcon;
    public SceneObject AccelerationButton, AccelerationLabelArea;
    public StandardIconDefaultHolders PartyMemberIcons;

    private GuildReinforceDetailUserInfo info = null!;

    public static UiWinPopUpGuildReinforceUserInfo Create(GuildReinforceDetailUserInfo userInfo, bool isCompletedWork)
    {
        UiWinPopUpGuildReinforceUserInfo window = Push<UiWinPopUpGuildReinforceUserInfo>();
        window.Init(userInfo, isCompletedWork);
        window.Show();
        return window;
    }

    /// <summary>
    /// The count is raised before it is written, so a 2 turns into a 3 on the label and the next
    /// tap passes 3. The info object is the one given to Create, so whoever else holds it sees the
    /// new count too.
    /// </summary>
    public void OnClicked_AccelerationButton() =>
        GuildReinforceProcedure.Accelerate(info.FloorType, info.AccelerationCount, () => AccelerationCountLabel.Text = $"{++info.AccelerationCount}");

    private void Init(GuildReinforceDetailUserInfo userInfo, bool isCompletedWork)
    {
        info = userInfo;
        // OfType leaves out null entries, so the sum and the icons below need no check for them.
        List<HeroInfo> sent = [.. info.Heroes.OfType<HeroInfo>()];
        // Mastery and speed are worked out from the heroes sent; the speed stored in the info is
        // not used here.
        int mastery = sent.Sum(hero => hero.BuildPoint);
        TitleLabel.Text = ConstString.UI_Arena_UserInfoTitle;
        UserNameLabel.Text = info.UserName;
        MascotIcon.ShowMascot(info.Mascot);
        PowerLabel.Text = $"{mastery:n0}";
        SpeedLabel.Text = GuildDataManager.SpeedString(GuildReinforceProcedure.SpeedOf(mastery));
        AccelerationCountLabel.Text = $"{info.AccelerationCount}";
        AccelerationButtonLabel.Text = ConstString.UI_GuildReinforceAccelerate;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        // The button needs both a running work and the player's own entry.
        AccelerationButton.Active = !isCompletedWork && info.UserID == GuildReinforceProcedure.PlayerId;
        // Despite its name this area is the OK button. Both buttons belong to the same foot group
        // and exactly one is active: the player's own running work shows the one for speeding up,
        // while other members and finished works show OK.
        AccelerationLabelArea.Active = !AccelerationButton.Active;
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        // The icons are made from the data that was sent, with isMine false even for the player's
        // own entry. A tap opens the hero's detail window.
        PartyMemberIcons.Show(
            sent.ConvertAll(hero => heroes.CreateHeroDataFromHeroInfo(hero, isMine: false)), (hero, _) => UIWinPopUpHeroDetail.CreateForArena(hero));
    }

    [Sample]
    private static void Sample() => Create(GuildWorkSamples.Finished.ParticipatedUserInfos[0], isCompletedWork: false);

    [Layout("UI2/Window/Guild/WinPopUpGuildReinforceUserInfo")]
    private static SceneObject Layout()
    {
        const int face = 104, gap = 14, textWidth = Kit.PopUpInside - face - gap, mark = 32, font = 22;
        UiWinPopUpGuildReinforceUserInfo win = new();
        SceneObject made = Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Member", Kit.PopUpInside, face, Kit.Horizontal("Parts", gap,
                Kit.Portrait("Face", face).Into(out win.MascotIcon),
                Kit.Vertical("Lines", gap, Pivot.Left,
                    Kit.Title("Name", 29, width: textWidth, pivot: Pivot.Left).Into(out win.UserNameLabel),
                    Kit.Horizontal("Figures", 4,
                        Kit.Picture("Mastery", "hammer", mark),
                        Kit.Text("Power", font, width: 76, pivot: Pivot.Left).Into(out win.PowerLabel),
                        Kit.Text("Speed", font, width: 130).Into(out win.SpeedLabel),
                        Kit.Picture("Mark", ClientConstants.SpriteName_NormalAcceleration, mark),
                        Kit.Text("Boosts", font, width: 50, pivot: Pivot.Left).Into(out win.AccelerationCountLabel))))),
            Kit.Box("Heroes", Kit.PopUpInside, StandardIconHandler.Size,
                GuildWorkerSlots.Build(PartyKit.PopUpIconScale, out win.PartyMemberIcons)),
            Kit.Group("Foot",
                Kit.Answer("Boost", Tone.Honey, win.OnClicked_AccelerationButton)
                    .Into(out win.AccelerationButtonLabel).Taken(out win.AccelerationButton),
                Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel).Taken(out win.AccelerationLabelArea)));
        // A member's name is shown just as it is written, so markup signs in it do not change the
        // label's look.
        win.UserNameLabel.ReadsMarkup = false;
        return made.Into(out win.TitleLabel);
    }
}
