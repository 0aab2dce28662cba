/*
 * SetSkills and RefreshSkillButtons sort the heroes by formation and bind them to the buttons from
 * the left. After that, events about one hero find their button through ButtonOf and do nothing if
 * there is none, while calls for the whole bar loop over SkillButtons. That array must be filled
 * by SkillButtonPrefabGenerator before Init is called. Auto battle runs both ways: the mark is
 * given EnableAutoBattle and DisableAutoBattle as callbacks, and these switch the mark in turn.
 */
namespace Quillmoor;

/// <summary>The skill bar: a button for each hero, in the order of the formation.</summary>
public sealed class ModuleDungeonHeroSkillControlUI : SceneComponent
{
    public const string Template = "UI2/Window/N08.ModuleDungeonPlayingUISkillControl";

    private const int ButtonCount = 5, PlankWidth = 668, PlankHeight = 156, AutoMarkY = 122;

    /// <summary>
    /// The length is fixed here, but the entries are null until the generator has run.
    /// </summary>
    public readonly ModuleDungeonHeroSkillButton[] SkillButtons = new ModuleDungeonHeroSkillButton[ButtonCount];
    public SceneObject SkillButtonBase;
    public AutoSkillMark AutoSkillMark;

    private List<HeroActor> heroList = [];

    public bool AutoBattleFlag { get; private set; }

    /// <summary>
    /// Made at first use and kept, so that AddManaPoint does not create a new delegate at each
    /// call.
    /// </summary>
    private Action CheckAll => field ??= CheckUsableSkills;

    public void Init(StageData stage)
    {
        // Keeps the list it is given and not a copy, so sorting reorders that very list and
        // RefreshSkillButtons sees later changes to it. LevelData must be set by now.
        heroList = stage.LevelData!.FriendActors;
        SetSkills(heroList);
        AutoSkillMark.Init(stage.StageSpec.Type, EnableAutoBattle, DisableAutoBattle);
    }

    /// <summary>Sorts the list itself.</summary>
    public void SetSkills(List<HeroActor> heroes)
    {
        SortByFormation(heroes);
        // Emptying all buttons first makes BindButtons set up even a hero who had the same button
        // before, and leaves the buttons beyond the last hero empty.
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons) button.Init(hero: null);
        BindButtons(heroes);
    }

    /// <summary>After a swap. Heroes who keep their button keep their mana.</summary>
    public void RefreshSkillButtons()
    {
        SortByFormation(heroList);
        BindButtons(heroList);
    }

    public void ClearSkillButtonOfHero(HeroData hero) => ButtonOf(hero)?.Init(hero: null);

    public void SetActive(bool isActive) => Owner.Active = isActive;

    /// <summary>
    /// More than the reverse of DisableSkillButtons, for it also sets each gauge full.
    /// </summary>
    public void EnableSkillButtons()
    {
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons)
        {
            button.StatusController.UnblockSkill();
            button.ManaGauge.SetFullGauge();
        }
    }

    public void DisableSkillButtons()
    {
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons)
        {
            // Sets only the block flag. Whether the skill is otherwise usable is kept beneath it
            // and counts again after UnblockSkill.
            button.StatusController.BlockSkill();
            button.OnSkillButtonReleased();
        }
    }

    public void EnableAutoBattle()
    {
        // Set before the mark and the buttons are told, so that whatever they run already reads
        // the new state.
        AutoBattleFlag = true;
        AutoSkillMark.Activate();
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons) button.EnableAutoBattle();
    }

    public void DisableAutoBattle()
    {
        AutoBattleFlag = false;
        AutoSkillMark.Deactivate();
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons) button.DisableAutoBattle();
    }

    public void HideAutoBattleMark() => AutoSkillMark.Hide();

    public void ForceAutoBattle() => AutoSkillMark.BlockUserControl();

    public void OnHeroSkillStartUsing(HeroData hero) => ButtonOf(hero)?.SetAsUsing();

    public void OnHeroSkillFire(HeroData hero) => ButtonOf(hero)?.OnSkillFire();

    public void OnHeroSkillFinishUsing(HeroData hero) => ButtonOf(hero)?.SetAsNotUsing();

    /// <summary>Somebody without a button gets nothing.</summary>
    public void AddManaPoint(HeroActor actor, float count) => ButtonOf(actor.HeroData)?.ManaGauge.AddManaWithAnimation(count, CheckAll);

    public void CheckUsableSkills()
    {
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons) button.CheckUsable();
    }

    public void ResetSkillButtons()
    {
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons) button.ResetSkillEffects();
    }

    public void UpdateContents(float deltaTime)
    {
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons) button.UpdateContents(deltaTime);
    }

    /// <summary>
    /// List.Sort does not keep the order of equals, so the order is certain only if no two heroes
    /// share a FormationIndex.
    /// </summary>
    private static void SortByFormation(List<HeroActor> heroes) => heroes.Sort((a, b) => a.FormationIndex.CompareTo(b.FormationIndex));

    [Layout(Template)]
    private static SceneObject Layout()
    {
        // Created before the tree, because the out parameters and the generator write to it or
        // refer to it while the tree is built.
        ModuleDungeonHeroSkillControlUI bar = new();
        return Kit.Group("SkillBar",
            Kit.Picture("Plank", "board", PlankWidth, PlankHeight).With(new TouchBox()),
            Kit.Group("Buttons").Taken(out bar.SkillButtonBase).With(new SkillButtonPrefabGenerator { UIBase = bar }),
            AutoSkillMark.Build(out bar.AutoSkillMark).At(-AutoSkillMark.LeftOfMiddle, AutoMarkY)).With(bar);
    }

    private void BindButtons(List<HeroActor> heroes)
    {
        // Zip stops at the shorter side: three heroes fill the first three of five buttons, and a
        // sixth hero would get none.
        foreach ((ModuleDungeonHeroSkillButton button, HeroActor hero) in SkillButtons.Zip(heroes))
        {
            if (button.TargetHero != hero.HeroData) button.Init(hero.HeroData);
            // Done even when Init is skipped, since the button is matched by HeroData while the
            // icons hang on the actor.
            hero.buffIconController = button.BuffIconController;
        }
    }

    private ModuleDungeonHeroSkillButton? ButtonOf(HeroData hero)
    {
        foreach (ModuleDungeonHeroSkillButton button in SkillButtons)
            if (button.TargetHero == hero) return button;
        return null;
    }
}
