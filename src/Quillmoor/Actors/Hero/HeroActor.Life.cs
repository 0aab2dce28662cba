namespace Quillmoor;

// Death takes two steps: CheckAsDead ends the life, and the knock-down that follows makes it final.
public sealed partial class HeroActor
{
    public bool AmIAlive;

    /// <summary>The death is final.</summary>
    public bool isKilled;

    private int carpets;

    public event Action? onHeroDeath;

    public event Action? onHeroRebirth;

    /// <summary>A skill of this body still lies on the floor, and needs the body even when it is dead.</summary>
    public bool CarpetActive => carpets > 0;

    public void AddCarpet() => carpets++;

    /// <summary>A slain monster that was kept for its carpets goes with the last of them.</summary>
    public void RemoveCarpet()
    {
        carpets--;
        if (!CarpetActive && isKilled && !IsRemoving && this.IsEnemy) HeroProcedure.RemoveMonster(HeroData);
    }

    public void Set_OnHeroDeath(Action action) => onHeroDeath = action;

    public void Clear_OnHeroDeath() => onHeroDeath = null;

    public void Set_OnHeroRebirth(Action action) => onHeroRebirth = action;

    public void Clear_OnHeroRebirth() => onHeroRebirth = null;

    /// <summary>Leaves the state as it is: the caller knocks the body down.</summary>
    public void CheckAsDead()
    {
        if (!AmIAlive) return;
        Game.HeroVoiceSoundControl.PlaySound(this, HeroVoiceType.Die);
        TargetChange(null);
        AmIAlive = false;
        InnHeadEvent.ClearAll();
        CombatHeadEvent.TurnOffHeadEvent();
        CombatHeadEvent.CheckShowingStatusOfAll();
        HeroData.StopTactics();
        buffControl.ClearAll();
        if (HeroData.FoeType == ActorFoeType.Enemy) ContainingLevel?.OnEnemyKilled(HeroData);
        else ContainingLevel?.OnFriendKilled(HeroData);
        Status.SetIsInBattle(false);
        Status.SetIsActiveSkillUsable(false);
        AggroPointControl.Clear();
        DestroyPickingNoti();
        onHeroDeath?.Invoke();
    }

    /// <summary>With full health, where the hero's relic lies.</summary>
    public void Rebirth()
    {
        Game.HeroVoiceSoundControl.PlaySound(this, HeroVoiceType.Revive);
        RestoreLife();
        if (HeroData.Relic.Exists()) moveControl.SetPosition(HeroData.Relic.Position);
        HeroData.StartTactics();
        StandInPlaceOfRelic();
        CombatHeadEvent.TurnOnHeadEvent();
        CombatHeadEvent.CheckShowingStatusOfAll();
        onHeroRebirth?.Invoke();
    }

    public void RebirthWithoutTatics()
    {
        RestoreLife();
        StandInPlaceOfRelic();
    }

    private void RestoreLife()
    {
        AmIAlive = true;
        isKilled = false;
        HeroProcedure.ModifyCurrentHP(HeroData, (int)HeroData.Parameters.MaxHP(heroOnly: false));
    }

    private void StandInPlaceOfRelic()
    {
        moveControl.Stop();
        HeroData.DestroyRelic();
        TurnOnRendering();
    }

    private void RemoveIfSlainMonster()
    {
        if (AmIAlive || !isKilled || HeroData.FoeType != ActorFoeType.Enemy || targetedActors > 0 || CarpetActive) return;
        HeroProcedure.RemoveHeroFromContainingLevel(this);
        DestroyAllAttachments();
        Owner.Destroy();
    }
}
