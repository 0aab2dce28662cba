/*
 * Lets the player pick one reserve and one fighter in either order and reports the pair to a
 * callback. Create gathers both groups, and Init shows them and gives the icons their click
 * handlers. Each click toggles its choice in _srcHero or _destHero and turns the arrows towards
 * the other group. Once both are set PointArrows hides the window, and OnClosedEvent passes the
 * result on.
 */
namespace Quillmoor;

/// <summary>Chooses a reserve, and the fighter whose place it takes.</summary>
public sealed partial class UiWinPopupHeroTagDialog : UiWindow
{
    private const float FromReserve = 0, FromFighter = 180;

    public Label TitleLabel;

    /// <summary>For everybody who has come along.</summary>
    public StandardIconDefaultHolders HeroHolder;

    /// <summary>For those on the field, in the order of the skill bar.</summary>
    public StandardIconDefaultHolders HeroSelector;

    /// <summary>Points from the first choice to where the second is made.</summary>
    public SceneObject Arrows;

    private List<HeroData> _heroList = [];
    /// <summary>
    /// The reserve who comes in and the fighter who leaves; null while not chosen.
    /// </summary>
    private HeroData? _srcHero, _destHero;
    private Action<HeroData?, HeroData?>? onReplaceHero;

    /// <param name="replaceHero">Gets who leaves and who comes, or nobody.</param>
    public static void Create(StageData stage, Action<HeroData?, HeroData?> replaceHero)
    {
        UiWinPopupHeroTagDialog window = Push<UiWinPopupHeroTagDialog>(blur: false);
        // The order fixes each fighter's place, and that index later finds the hero in _heroList.
        List<HeroActor> fighters = [.. stage.LevelData!.FriendActors.OrderBy(fighter => fighter.FormationIndex)];
        List<HeroData> entered = Game.InfiniteDungeonController.GetEnteredHeroes();
        window.Init(fighters.ConvertAll(fighter => fighter.HeroData), entered, replaceHero);
        window.Show();
    }

    public void OnSelectHeroEventHandler(StandardIconHandler iconHandler, bool isLong)
    {
        // Read before the marks change: a click on the checked icon takes the choice back.
        bool isChosen = !iconHandler.CheckControl.IsChecked;
        foreach (StandardIconHandler icon in HeroHolder.Icons) icon.CheckControl.SetChecked(isChosen && icon == iconHandler);
        _srcHero = isChosen ? iconHandler.HeroIconControl.TargetHeroData : null;
        PointArrows(isChosen, FromReserve);
    }

    public void OnSelectHeroInBattleClicked(int index)
    {
        bool isChosen = _destHero != _heroList[index];
        foreach ((int place, StandardIconHandler icon) in HeroSelector.Icons.Index()) icon.CheckControl.SetChecked(isChosen && place == index);
        _destHero = isChosen ? _heroList[index] : null;
        PointArrows(isChosen, FromFighter);
    }

    /// <summary>
    /// The leaver goes first. Closing with one side unchosen passes null for it.
    /// </summary>
    protected override void OnClosedEvent() => onReplaceHero?.Invoke(_destHero, _srcHero);

    private void Init(List<HeroData> fighters, List<HeroData> entered, Action<HeroData?, HeroData?> replaceHero)
    {
        // Has to come before ShowState, which looks here to tell fighters from reserves.
        _heroList = fighters;
        onReplaceHero = replaceHero;
        TitleLabel.Text = ConstString.UI_InfiniteDungeon_TagHero;
        Arrows.Active = false;
        HeroHolder.ShowHeroes(entered);
        foreach ((StandardIconHandler icon, HeroData hero) in HeroHolder.Icons.Zip(entered)) ShowState(icon, hero);
        HeroSelector.ShowHeroes(fighters);
        // Take keeps the handlers to icons that have a fighter, so place is a valid index in
        // _heroList.
        foreach ((int place, StandardIconHandler icon) in HeroSelector.Icons.Take(fighters.Count).Index())
        {
            icon.HeroIconControl.ShowHPGauge();
            icon.SetClickHandler((_, _) => OnSelectHeroInBattleClicked(place));
        }
    }

    private void ShowState(StandardIconHandler icon, HeroData hero)
    {
        // A reserve needs a living actor: one without an actor, or with a dead one, gets the
        // cannot-tag label and no click handler.
        bool isFighting = _heroList.Contains(hero), canCome = !isFighting && hero.Actor is { AmIAlive: true };
        icon.SetClickHandler(canCome ? OnSelectHeroEventHandler : null);
        if (canCome)
        {
            icon.SetButtonColorForActive();
            icon.HeroIconControl.ShowHPGauge();
            return;
        }

        icon.SetButtonColorForUnactive();
        if (isFighting) icon.HeroStateLabelControl.SetInBattleLabel();
        else icon.HeroStateLabelControl.SetCannotTagHeroLabel();
    }

    private void PointArrows(bool isShown, float angle)
    {
        Arrows.Active = isShown;
        Arrows.Angles = new(0, 0, angle);
        // The callers store their hero before this call, so the second choice is seen here at
        // once.
        if (_srcHero is not null && _destHero is not null) Hide();
    }
}
