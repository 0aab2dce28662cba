using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

/// <summary>Which of the player's heroes work on a floor. While it is open, those who work there already count as idle.</summary>
public sealed class UiWinPopUpGuildReinforceHeroSelection : GuildWorkPopUp
{
    public GuildFloorChange Change;
    public StandardIconDefaultHolders PartyMemberHolders;
    public InventoryControllerHero HeroCandidates;
    public Label WorkerTitleLabel, MasteryLabel, HeroListTitleLabel, NoCandidatesMessage, CancelButtonText, ConfirmButtonText;

    private readonly List<HeroData> selectedHeroList = [];

    /// <summary>Whom the server has on the floor; they get their marks however the popup is closed.</summary>
    private List<HeroData> working = [];
    private GuildFloorType floor;

    /// <summary>Of all other members.</summary>
    private float workSpeedPerMinute;

    public bool IsFullySelected => selectedHeroList.Count >= SharedConstants.MostGuildWorkers;

    private static GameInstance Game => GameInstance.Instance;

    private int Mastery => selectedHeroList.Sum(hero => hero.BuildPoint);

    public static UiWinPopUpGuildReinforceHeroSelection Create(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        UiWinPopUpGuildReinforceHeroSelection window =
            Push<UiWinPopUpGuildReinforceHeroSelection>(UiWindowStack.WinPrefabPath_WinPopUpGuildReinforceHeroSelection);
        window.Init(spec, info);
        window.Show();
        return window;
    }

    public void OnClicked_ConfirmButton()
    {
        List<HeroData> chosen = [.. selectedHeroList];
        Game.Network.Guild.ReinforceGuild(new() { FloorType = floor, Heroes = chosen.ConvertAll(hero => hero.InstanceID) }, () =>
        {
            working = chosen;
            Hide();
        }, OnRefused);
    }

    public void OnClicked_CancelButton() => Hide();

    protected override void OnClosedEvent() => working.ForEach(hero => SetWorking(hero, isWorking: true));

    /// <summary>Others can finish the work or send the player away meanwhile.</summary>
    private FailoverActions OnRefused(ServerFailureType failure)
    {
        if (failure == ServerFailureType.MasterMustVolunteerHero)
            return GuildProcedure.Refuse(ConstString.UI_GuildReinforce_MasterMustVolunteerMoreThanOne);
        return failure is ServerFailureType.GuildFloorIsNotReinforcing or ServerFailureType.GuildNotJoined
            ? GuildProcedure.Refuse(ConstString.UI_FailureText, GuildProcedure.Reopen)
            : FailoverActions.RunDefaultFailover;
    }

    private void Init(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        floor = spec.GuildFloorType;
        working = (info.MyReinforceInfo?.Heroes ?? []).ConvertAll(hero => Game.PlayerData.HeroManager.FindById(hero.InstanceID));
        working.ForEach(hero => SetWorking(hero, isWorking: false));
        selectedHeroList.AddRange(working);
        workSpeedPerMinute = Math.Max(0, CommonCalculator.CurrentGuildReinforceSpeed(info) - SpeedOf(Mastery));
        TitleLabel.Text = ConstString.UI_GuildReinforce_SelectHero;
        HeroListTitleLabel.Text = ConstString.UI_Blacksmith_ItemModify_TargetHeroTitle;
        WorkerTitleLabel.Text = ConstString.UI_GuildReinforceVolunteerHero;
        CancelButtonText.Text = ConstString.Cancel;
        ConfirmButtonText.Text = ConstString.UI_GuildReinforceVolunteerButton;
        Change.Show(spec, info);
        ListHeroes();
        UpdatePartyIcons();
    }

    private void ListHeroes()
    {
        HeroCandidates.ShowSortTargetPoint(ParamType.BuildPoint);
        HeroCandidates.SetAutoBlindIcon();
        HeroCandidates.SetAutoStatusLabel();
        HeroCandidates.Clicked += OnListClicked;
        HeroCandidates.CreateListContents(selectedHeroList, isInventory: false, isAscending: false);
        foreach (HeroData hero in selectedHeroList) EntryOf(hero)?.SetSelected(true);
        NoCandidatesMessage.Text = HeroCandidates.IconDataList.Length == 0 ? ConstString.UI_Bedroom_NoCandidatesMsg : "";
    }

    private void OnListClicked(InventoryIconContext<HeroData> entry, bool isLongPress)
    {
        if (entry.TargetData is not { } hero) return;
        if (isLongPress || entry.IsChecked) OnChosenClicked(hero, isLongPress);
        else if (entry.IsButtonColorActive && !IsFullySelected && hero.ActionType.IsActionType(HeroActionType.DoNothing)) SelectHero(hero);
    }

    private void OnChosenClicked(HeroData hero, bool isLongPress)
    {
        if (isLongPress) UiWinHeroManagement.Create(hero);
        else DeselectHero(hero);
    }

    private void SelectHero(HeroData hero)
    {
        EntryOf(hero)?.SetSelected(true);
        selectedHeroList.Add(hero);
        UpdatePartyIcons();
    }

    private void DeselectHero(HeroData hero)
    {
        EntryOf(hero)?.SetSelected(false);
        selectedHeroList.Remove(hero);
        UpdatePartyIcons();
    }

    private void UpdatePartyIcons()
    {
        PartyMemberHolders.Show(selectedHeroList, OnChosenClicked);
        HeroInventoryControllerCommonProcedure.UpdateSameHeroStatus(selectedHeroList, HeroCandidates, SharedConstants.MostGuildWorkers);
        MasteryLabel.Text = $"{Mastery:n0}";
        Change.ShowSpeed(workSpeedPerMinute + SpeedOf(Mastery));
    }

    private InventoryIconContext<HeroData>? EntryOf(HeroData hero) => Array.Find(HeroCandidates.IconDataList, entry => entry.TargetData == hero);

    [Sample]
    private static void Sample() => Create(GuildWorkSamples.Spec, GuildWorkSamples.Running);

    [Layout(UiWindowStack.WinPrefabPath_WinPopUpGuildReinforceHeroSelection)]
    private static SceneObject Layout()
    {
        const int line = 34, slots = StandardIconHandler.Size + 8, listHeight = Room - GuildFloorChange.Height - slots - line * 2 - Gap * 4;
        UiWinPopUpGuildReinforceHeroSelection win = new();
        int width = Kit.Share(Inside, 2, Gap);
        return win.Form(
            [
                GuildFloorChange.Build(out win.Change),
                Kit.Horizontal("Workers", 4,
                    Kit.Title("Title", 25, "", Inside - line - 108, Pivot.Left, Hue.Heading).Into(out win.WorkerTitleLabel),
                    Kit.Picture("Mark", "hammer", line),
                    Kit.Text("Mastery", 24, "", 100, pivot: Pivot.Left).Into(out win.MasteryLabel)),
                Kit.Box("Chosen", Inside, slots, GuildWorkerSlots.Build(scale: 1, out win.PartyMemberHolders)),
                Kit.Horizontal("Candidates", 0,
                    Kit.Title("Title", 25, "", Inside, Pivot.Left, Hue.Heading).Into(out win.HeroListTitleLabel), Kit.Box("Line", 1, line)),
                Kit.Box("List", Inside, listHeight,
                    InventoryControllerHero.Build("Heroes", listHeight, out win.HeroCandidates),
                    Kit.Text("Nobody", 24, "", Inside, color: Hue.Second).Into(out win.NoCandidatesMessage)),
            ],
            Kit.Button("Cancel", width, Tone.Wood, win.OnClicked_CancelButton).Into(out win.CancelButtonText),
            Kit.Button("OK", width, Tone.Leaf, win.OnClicked_ConfirmButton).Into(out win.ConfirmButtonText));
    }
}
