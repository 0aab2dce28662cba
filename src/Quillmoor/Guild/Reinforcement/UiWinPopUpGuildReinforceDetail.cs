/*
 * Shows a running work on a guild floor: the change it brings, its workers, and buttons to close,
 * speed up or volunteer. Create stores the spec before it calls Init, because Init passes the spec
 * on to the floor change view. ReadAgain calls Init again with fresh guild data, so the figures
 * shown and the info that the buttons read are renewed together. The spec itself stays the same
 * while the window lives and serves to tell whether the work still runs.
 */
namespace Quillmoor;

/// <summary>A running work and all who help with it.</summary>
public sealed class UiWinPopUpGuildReinforceDetail : TallPopUp, IOwnedThingsView
{
    public GuildFloorChange Change;
    public InventoryControllerGuildReinforceInfo SimpleInfoController;
    public Label CancelButtonLabel, AccelerationButtonLabel, VolunteerButtonLabel;

    private GuildReinforceSpec targetSpec = null!;
    private GuildFloorStatusInfo targetInfo = null!;

    public static UiWinPopUpGuildReinforceDetail Create(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        UiWinPopUpGuildReinforceDetail window = Push<UiWinPopUpGuildReinforceDetail>();
        window.targetSpec = spec;
        window.Init(info);
        window.Show();
        return window;
    }

    /// <summary>A work that has been finished meanwhile has no details any more.</summary>
    public void ReadAgain() => GuildProcedure.Fetch(this, guild =>
    {
        // The spec's Class is the level the floor has while the work runs. With a spec of class 3,
        // a fetched level of 3 refreshes the window, while a level of 4 means that the work is
        // over.
        GuildFloorStatusInfo info = guild.FloorStatus[targetSpec.GuildFloorType];
        if (info.Level == targetSpec.Class) Init(info);
        else if (WindowStack.Peek() == this) Hide();
    });

    public void OnClicked_VolunteerButton() => UiWinPopUpGuildReinforceHeroSelection.Create(targetSpec, targetInfo);

    public void OnClicked_AccelerationButton()
    {
        // Only a player with an entry among the workers can speed up the work. The count handed on
        // is the one of the last info read.
        GuildReinforceShortUserInfo? own = targetInfo.ReinforceUserInfos.Find(user => user.UserID == GuildReinforceProcedure.PlayerId);
        if (own is null) GuildProcedure.Say(ConstString.UI_GuildReinforceCannotBeAccelerated);
        else GuildReinforceProcedure.Accelerate(targetInfo.FloorType, own.AccelerationCount);
    }

    private void Init(GuildFloorStatusInfo info)
    {
        targetInfo = info;
        TitleLabel.Text = ConstString.UI_GuildReinforceDetailInformation;
        CancelButtonLabel.Text = ConstString.Cancel;
        AccelerationButtonLabel.Text = ConstString.UI_GuildReinforceAccelerate;
        VolunteerButtonLabel.Text = ConstString.UI_GuildReinforceVolunteerButton;
        Change.Show(targetSpec, info);
        // Worked out once for all workers, since GuildWorker.Of marks as top whoever has exactly
        // this count, if it is above 0. Workers with equal counts share the mark.
        int most = GuildDataManager.MaxAccelerateCount(info);
        SimpleInfoController.CreateListContents(info.ReinforceUserInfos.Select(user => GuildWorker.Of(user, most)));
    }

    [Sample]
    private static void Sample() => Create(GuildWorkSamples.Spec, GuildWorkSamples.Running);

    [Sample(Variant = "Table")]
    private static void TableSample() => Create(GuildWorkSamples.Spec, GuildWorkSamples.Running).SimpleInfoController.OnClicked_DetailButton();

    [Layout("UI2/Window/Guild/WinPopUpGuildReinforceDetail")]
    private static SceneObject Layout()
    {
        UiWinPopUpGuildReinforceDetail win = new();
        int width = Kit.Share(Inside, 3, Gap);
        return win.Form(
            [
                GuildFloorChange.Build(out win.Change),
                InventoryControllerGuildReinforceInfo.Build(Room - GuildFloorChange.Height - Gap, out win.SimpleInfoController),
            ],
            Kit.Button("Cancel", width, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
            Kit.Button("Boost", width, Tone.Honey, win.OnClicked_AccelerationButton).Into(out win.AccelerationButtonLabel),
            Kit.Button("Help", width, Tone.Sky, win.OnClicked_VolunteerButton).Into(out win.VolunteerButtonLabel));
    }
}
