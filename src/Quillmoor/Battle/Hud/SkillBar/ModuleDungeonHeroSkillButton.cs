/*
 * Ties one slot of the skill bar to a hero, or to none. Init binds the hero and its body, and
 * UpdateContents then polls mana, limits and health, with CheckUsable deciding what the button
 * shows. A tap, or auto battle through CheckUsable, leads to Fire, which spends the mana, starts
 * the skill and waits for the hit. The skillUsed flag spans that wait and keeps the range preview
 * up. Death and rebirth arrive as callbacks from the body.
 */
namespace Quillmoor;

/// <summary>Shows how a hero fares in the fight, and fires the hero's active skill.</summary>
public sealed partial class ModuleDungeonHeroSkillButton : SceneComponent
{
    public SceneObject ButtonContents, ClassIconGroup, HasBedroomBuffIcon, AggroNotiObject, ReadyRing, GaugeGroup;
    public UITexture HeroFaceIcon;
    public Sprite ButtonWidget, FrameSprite, ClassIcon, SkillBlockedSprite, BlockedVeil, DeathNotiIcon;
    public BuffIconGroupControl BuffIconController;
    public ProgressBar HPGauge;
    public AggroPointUIControl AggroUIControl;
    public ModuleDungeonHeroSkillButtonUserInputControl UserInputControl;
    public Action? onManaFullButSkillBlockedOrWaiting;

    private const float VeilAlpha = .5f;

    private readonly ModuleDungeonHeroSkillButtonSkillRangeControl skillRangeControl = new();
    private SkillSpec? targetSkill;
    private HeroActor? body;
    /// <summary>
    /// Not touched by Init, so auto battle carries over to the next hero in this slot.
    /// </summary>
    private bool autoSkillFlag;

    /// <summary>A skill that was fired here has not hit yet.</summary>
    private bool skillUsed;

    public ManaGauge ManaGauge { get; set; } = null!;

    public HeroData? TargetHero { get; private set; }

    /// <summary>
    /// Like the controls below, made on first use, since the layout assigns the widget after
    /// construction.
    /// </summary>
    public SkillButtonStatusControl StatusController => field ??= new(ButtonWidget.Owner);

    /// <summary>The last check has found the hero's skill unusable, for whatever reason.</summary>
    public bool IsManaFullButSkillIsBlockedOrWaiting { get; private set; }

    public bool HasUsableSkill => targetSkill is not null && StatusController.SkillUsableFlag;

    private SkillButtonEffectControl EffectControl => field ??= new(ButtonWidget.Owner);

    private ModuleDungeonHeroSkillButtonDeathNoti DeathNotiControl => field ??= new(Owner, DeathNotiIcon);

    private StandardIconFaceIconTextureControl FaceIconControl => field ??= new(HeroFaceIcon);

    /// <summary>
    /// Also false for an empty slot, or for a hero whose body does not exist.
    /// </summary>
    private bool IsAlive => body.Exists() && body.AmIAlive;

    public void Init(HeroData? hero)
    {
        ResetSkillEffects();
        // Comes before ShowHero and CheckUsable, which judge by the new body whether the hero is
        // alive.
        BindBody(hero?.Actor);
        TargetHero = hero;
        targetSkill = hero?.ActiveSkillController.GetSkillSpec();
        // Wipes the death marks of the last hero. ShowHero must follow, as it puts them back for a
        // dead hero and hides the aggro mark of an empty slot.
        OnHeroRebirth();
        StatusController.Init();
        // A hero without an active skill, or an empty slot, is blocked here.
        if (targetSkill is null) StatusController.BlockSkill();
        BuffIconController.Init(hero);
        skillRangeControl.Init(body, targetSkill);
        ManaGauge.Init(hero);
        AggroUIControl.Init(body);
        ShowHero(hero);
        HPGauge.Value = 0;
        // With auto battle on, a skill that is ready fires right here.
        CheckUsable();
    }

    public void UpdateContents(float deltaTime)
    {
        CheckUsable();
        HasBedroomBuffIcon.Active = TargetHero is not null && Game.GlobalObjects.BedManager.HasBedroomBuff(TargetHero.InstanceID);
        skillRangeControl.Update();
        // An empty slot ends here, after its bed icon has been switched off above. Past this point
        // TargetHero is set, because the body came from it.
        if (!body.Exists()) return;
        BuffIconController.UpdateBuffIcons(body, deltaTime);
        // A dead hero keeps the 0 that OnHeroDeath has set.
        if (body.AmIAlive) HPGauge.Value = TargetHero!.Parameters.HealthRatio;
    }

    public void CheckUsable()
    {
        // A target skill implies a target hero, so hasMana also guards the uses of TargetHero in
        // isUsable.
        bool hasMana = targetSkill is not null && ManaGauge.HasEnoughMana(TargetHero!.ActiveSkillController.GetRequiredManaCount());
        bool isAllowed = IsAlive && !body!.Is(LimitedAction.Skill) && body.Status.IsActiveSkillUsable;
        bool isUsable = hasMana && isAllowed && !StatusController.IsBlocked && !TargetHero!.ActiveSkillController.IsSkillUsing;
        IsManaFullButSkillIsBlockedOrWaiting = TargetHero is not null && !isUsable;
        ReadyRing.Active = isUsable;
        // The lock is for a living hero with enough mana who is kept from acting. Missing mana or
        // a skill still running shows no lock.
        bool isLocked = hasMana && IsAlive && !isAllowed;
        SkillBlockedSprite.Alpha = isLocked ? 1 : 0;
        BlockedVeil.Alpha = isLocked ? VeilAlpha : 0;
        if (isUsable)
        {
            StatusController.EnableSkill();
            ManaGauge.SetFullGauge();
            // Auto battle has no timer of its own: it fires in the very check that finds the skill
            // usable.
            if (autoSkillFlag) Fire(isTapped: false);
            return;
        }

        // Despite its name this is also called when mana is missing, and again at every check
        // while the skill stays unusable.
        if (TargetHero is not null) onManaFullButSkillBlockedOrWaiting?.Invoke();
        if (!hasMana) StatusController.DisableSkill();
        if (!hasMana || !IsAlive)
        {
            ManaGauge.ResetFullGauge();
            ManaGauge.ResetBlockGauge();
        }
        else if (isAllowed) ManaGauge.SetWaitGauge();
        else ManaGauge.SetBlockGauge();
    }

    public void OnSkillButtonPressed() => skillRangeControl.Show();

    /// <summary>After a tap the preview stays until the skill hits.</summary>
    public void OnSkillButtonReleased()
    {
        // Death or a stun ends the preview even though the fired skill has not hit.
        bool isUnderWay = skillUsed && IsAlive && !body!.actorState.IsStunned;
        if (!isUnderWay) skillRangeControl.Hide();
    }

    public void OnSkillButtonClickedShortly() => Fire(isTapped: true);

    public void SetAsUsing()
    {
        EffectControl.CreateUsingEffect();
        StatusController.IsSkillUsing = true;
    }

    public void OnSkillFire()
    {
        EffectControl.RemoveUsingEffect();
        EffectControl.CreateFireEffect();
    }

    public void SetAsNotUsing()
    {
        EffectControl.RemoveUsingEffect();
        StatusController.IsSkillUsing = false;

        // A skill that was broken off never hits.
        if (skillUsed) OnSkillHit();
    }

    /// <summary>
    /// Taps are switched off along with it, so that CheckUsable alone fires the skill.
    /// </summary>
    public void EnableAutoBattle()
    {
        autoSkillFlag = true;
        UserInputControl.DisableControl();
    }

    public void DisableAutoBattle()
    {
        autoSkillFlag = false;
        UserInputControl.EnableControl();
    }

    public void ResetSkillEffects()
    {
        EffectControl.RemoveAll();
        skillUsed = false;
        skillRangeControl.Hide();
    }

    /// <summary>
    /// Needs a hero with a body, and does not check for them. The automatic call comes from the
    /// usable branch of CheckUsable, where both are certain.
    /// </summary>
    private void Fire(bool isTapped)
    {
        ActiveSkillController skill = TargetHero!.ActiveSkillController;
        ManaGauge.UseMana(skill.GetRequiredManaCount());
        skillUsed = true;
        skill.UseSkill(isTapped);
        body!.skillHandler.Set_OnSkillHandlerCalled(OnSkillHit);
    }

    private void OnSkillHit()
    {
        // Cleared first, because the release below would otherwise take the skill as still under
        // way and leave the preview up.
        skillUsed = false;
        OnSkillButtonReleased();
        // One hit ends the wait; the next Fire registers the callback again.
        body?.skillHandler.Clear_OnSkillHandlerCalled();
    }

    /// <summary>Takes only its own callbacks off the last body, which may have moved to another button.</summary>
    private void BindBody(HeroActor? next)
    {
        // Taken off before body changes, or the death of the former hero would still mark this
        // button.
        body?.onHeroDeath -= OnHeroDeath;
        body?.onHeroRebirth -= OnHeroRebirth;
        body = next;
        body?.Set_OnHeroDeath(OnHeroDeath);
        body?.Set_OnHeroRebirth(OnHeroRebirth);
    }

    private void ShowHero(HeroData? hero)
    {
        ClassIconGroup.Active = AggroNotiObject.Active = GaugeGroup.Active = hero is not null;
        ButtonWidget.Alpha = hero is null ? EmptyAlpha : 1;
        if (hero is null)
        {
            FaceIconControl.Clear();
            ButtonWidget.SpriteName = EmptySprite;
            FrameSprite.SpriteName = "";
            return;
        }

        FaceIconControl.Set(hero.HeroSpec.FaceIconName);
        ButtonWidget.SpriteName = HeroIconImageNameProcedure.HeroGlowImageName(hero.HeroSpec);
        FrameSprite.SpriteName = HeroIconImageNameProcedure.HeroIconFrameName(hero.HeroSpec);
        ClassIcon.SpriteName = HeroClassIconImageNameProcedure.GetClassSpriteName(hero.HeroSpec);
        // Comes last, since the aggro mark was switched on above and has to go again for a dead
        // hero. One without a body counts as dead here.
        if (!IsAlive) OnHeroDeath();
    }

    private void OnHeroDeath()
    {
        AggroNotiObject.Active = false;
        DeathNotiControl.OnHeroDeath();
        HPGauge.Value = 0;
    }

    private void OnHeroRebirth()
    {
        AggroNotiObject.Active = true;
        DeathNotiControl.OnHeroRebirth();
    }
}
