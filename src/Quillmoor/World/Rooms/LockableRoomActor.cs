namespace Quillmoor;

/// <summary>A room in which scenes play: for that time its doors stay shut and its guests vanish.</summary>
public abstract class LockableRoomActor : InnRoomActor
{
    /// <summary>Places are kept in the room's own space, since the floor may be moved during a scene.</summary>
    private readonly OrderedDictionary<HeroActor, Vector3> disappearedHeroes = [];
    private readonly List<(SceneObject Leaf, Vector3 Position, Quaternion Rotation)> doorsAtRest = [];
    private int levelLockCount;

    public override bool IsLevelLocked => levelLockCount > 0;

    protected IEnumerable<Vector3> PositionsOfDisappearedHeroes => disappearedHeroes.Values.Select(Owner.ToWorld);

    public override void InitilizeEvent(List<HeroData> eventHeroes)
    {
        LockLevel();
        DisappearAllActorsExceptEventHeroes(eventHeroes);
        ShowFinds(isShown: false);
    }

    public override void FinalizeEvent()
    {
        RestoreAllHeroFromDisappearance();
        ShowFinds(isShown: true);
        UnlockLevel();
    }

    /// <summary>Who was on the way already when the doors were shut vanishes on arrival.</summary>
    public override void OnActorAdded(HeroActor heroActor, bool isEventHero)
    {
        if (IsLevelLocked && !isEventHero) DisappearHeroExceptEventHero(heroActor, createEffect: false);
    }

    /// <summary>Locks are counted: each needs its own unlocking.</summary>
    public void LockLevel()
    {
        if (levelLockCount++ == 0)
            foreach (LevelActorAutoDoorManager door in Doors) door.Disable();
        PutDoorsToRest();
    }

    public void UnlockLevel()
    {
        if (levelLockCount == 0) return;
        if (--levelLockCount == 0)
            foreach (LevelActorAutoDoorManager door in Doors) door.Enable();
        PutDoorsToRest();
    }

    public virtual void DisappearAllActorsExceptEventHeroes(List<HeroData> eventHeroes) => LvData?.ForEachActor(actor =>
    {
        if (!eventHeroes.Contains(actor.HeroData)) DisappearHeroExceptEventHero(actor, createEffect: true);
    });

    /// <summary>Who is hidden already stays so after the scene.</summary>
    public virtual void DisappearHeroExceptEventHero(HeroActor hero, bool createEffect)
    {
        if (hero.Status.IsHidden) return;
        disappearedHeroes[hero] = Owner.ToLocal(hero.Position);
        if (createEffect) EffectProcedure.CreateDisappearEffect(hero.Position);
        HeroProcedure.HideHero(hero);
    }

    /// <summary>Brings back those that are still in the room.</summary>
    public void RestoreAllHeroFromDisappearance()
    {
        foreach ((HeroActor hero, Vector3 place) in disappearedHeroes)
            if (hero.Exists()) RestoreFromDisappearance(hero, hero.ContainingLevel == LvData ? Owner.ToWorld(place) : hero.Position);
        disappearedHeroes.Clear();
    }

    public void RestoreFromDisappearance(HeroActor hero, Vector3 position) => HeroProcedure.RevealHero(hero, position);

    /// <summary>The end of the scene will not bring this one back.</summary>
    protected void LeaveToScene(HeroActor hero) => disappearedHeroes.Remove(hero);

    protected override void StartChild()
    {
        base.StartChild();
        foreach (SceneObject leaf in Owner.FindObjects(name => name is "Door_L" or "Door_R"))
            doorsAtRest.Add((leaf, leaf.LocalPosition, leaf.LocalRotation));
    }

    protected virtual void PutDoorsToRest()
    {
        foreach (LevelActorAutoDoorManager door in Doors) door.DoorAnimation?.Cancel();
        foreach ((SceneObject leaf, Vector3 position, Quaternion rotation) in doorsAtRest)
        {
            leaf.LocalPosition = position;
            leaf.LocalRotation = rotation;
        }
    }

    /// <summary>What guests have let fall may lie right before the camera.</summary>
    private void ShowFinds(bool isShown)
    {
        foreach (PropActor find in Owner.FindAll<PropActor>(inactive: true).Where(prop => prop.UserClickEvent is not null))
            foreach (SceneObject part in find.BaseModelObjects) part.Get<MeshBody>()?.Visible = isShown;
    }
}
