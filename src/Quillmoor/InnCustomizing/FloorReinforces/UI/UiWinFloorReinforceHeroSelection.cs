/*
 * Lets the player choose the heroes who will raise a floor and then starts the work. Create takes
 * the spec row of the level to be reached, and the overrides pass its mastery, time and costs on
 * to WorkerSelectionPopUp. ProcessWork begins the reinforcement with the chosen workers; its
 * callback starts the gauge at the floor's sign and closes the window.
 */
namespace Quillmoor;

/// <summary>Who is to raise a floor.</summary>
public sealed class UiWinFloorReinforceHeroSelection : WorkerSelectionPopUp
{
    public Sprite TargetLevelIcon;
    public Label TimeReduceLabel;

    private InnManagementSpec targetSpec = null!;

    protected override HeroMasteryType MasteryType => HeroMasteryType.Build;

    protected override int RequiredMastery => targetSpec.BuildPoint;

    protected override int BaseSeconds => targetSpec.ReinforceTimeSec;

    protected override string InsufficientMasteryMessage => ConstString.UI_InnCustom_InsufficientMastery;

    /// <param name="row">That of the level to be reached.</param>
    public static UiWinFloorReinforceHeroSelection Create(InnManagementSpec row)
    {
        var window = Push<UiWinFloorReinforceHeroSelection>();
        // Set straight after the push, because RequiredMastery, BaseSeconds and ShowCosts read it
        // without a null check whenever the base class asks for them.
        window.targetSpec = row;
        window.ShowCaptions(ConstString.UI_TimeSelect, ConstString.UI_ConfirmEnhanceButtonText);
        window.TimeReduceLabel.Text = ConstString.UI_FloorReinforceTimeReduceInformation;
        window.TargetLevelIcon.SpriteName = LevelTypeProcedure.GetIconName(row.FloorLevelType);
        window.NecessaryMaterials.CustomFailureMessage = ConstString.UI_CannotInnCustom_NotEnoughMaterial;
        window.InitWorkers();
        window.Show();
        return window;
    }

    protected override void ShowCosts()
    {
        NecessaryMaterials.UpdateFrom(targetSpec);
        ShowGold(targetSpec.ReinforceGoldCost);
    }

    protected override void ProcessWork() => FloorReinforce.BeginFloorReinforce(targetSpec.FloorLevelType, Workers, () =>
    {
        // The gauge starts only once the work has begun, since EachFrame stops a gauge whose floor
        // has no work. A floor without a gauge is passed over, and the window closes all the same.
        FloorReinforceLevelUI.Of(Game.PlayerData.LevelManager.FindLevel(targetSpec.FloorLevelType))?.Show();
        Hide();
    });

    [Sample]
    private static void Sample() => Create(Game.InnManagementSpecManager.TryGet(12, LevelType.Pub)!);

    [Layout("UI2/Window/InnManagement/WinPopUpFloorReinforceHeroSelection")]
    private static SceneObject Layout()
    {
        UiWinFloorReinforceHeroSelection win = new();
        return win.Form(
            Kit.Picture("Icon", width: PictureSize).Into(out win.TargetLevelIcon),
            Kit.Text("Hint", 20, width: SideWidth, height: PictureSize, color: Hue.Second).Into(out win.TimeReduceLabel));
    }
}
