namespace Quillmoor;

/// <summary>What many subjects do to heroes. Here: equipment, health and experience.</summary>
public static partial class HeroProcedure
{
    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    /// <summary>The hero gets one slot for each entry.</summary>
    public static void EquipItems(HeroData heroData, List<ItemInfo> equipmentsPacked)
    {
        heroData.Equipments.Clear();
        foreach ((int slot, ItemInfo? packed) in equipmentsPacked.Index())
        {
            heroData.Equipments.Add(null);
            if (packed is { BaseItemIndex: not ItemGenBaseSpec.InvalidIndex }) PutIntoSlot(heroData, packed.Unpack(Game.ItemGenSpec), slot);
        }

        StatProcedure.Refresh(heroData);
    }

    /// <summary>Takes the item out of the inventory. Empty the slot first.</summary>
    public static void EquipItem(HeroData heroData, ItemInstance equipment, int index)
    {
        PutIntoSlot(heroData, equipment, index);
        Game.PlayerData.InventoryData.RemoveItem(equipment);
        StatProcedure.Refresh(heroData);
    }

    /// <summary>Puts the item back into the inventory; null for an empty slot.</summary>
    public static ItemInstance? UnequipItem(HeroData heroData, int index)
    {
        if (heroData.Equipments[index] is not { } item) return null;
        item.OwnerHeroInstanceId = 0;
        item.EquippedSlotIndex = 0;
        Game.PlayerData.InventoryData.AddItem(item, isNew: false);
        heroData.Equipments[index] = null;
        StatProcedure.Refresh(heroData);
        return item;
    }

    public static void ModifyCurrentHP(HeroData hero, int newHP) => hero.Parameters.CurHP = newHP;

    /// <summary>Heals or hurts, between nothing and full health.</summary>
    public static void ModifylHp(HeroData heroData, float value)
    {
        ActorParameter stats = heroData.Parameters;
        ModifyCurrentHP(heroData, (int)MathF.Round(MathF.Max(0, MathF.Min(stats.CurHP + value, stats.MaxHP(heroOnly: false)))));
    }

    /// <summary>Shields take it first. A hero without a body can't be hurt.</summary>
    public static void DamageTo(HeroData? heroData, float value) => heroData?.Actor?.Damage(value);

    public static void ReadyForBattle(HeroData hero)
    {
        ModifyCurrentHP(hero, (int)MathF.Round(hero.Parameters.MaxHP(heroOnly: false)));
        hero.ActiveSkillController.Clear();
    }

    /// <returns>What each level on the way asked for, by which result gauges roll over.</returns>
    public static List<long> HandleExpGained(HeroData heroData, long baseExpGained)
    {
        HeroSpec spec = heroData.HeroSpec;
        if (heroData.CurrentLevel >= spec.MaxLevel) return [];
        ExpGain gain = Game.LevelUp.AddExp(spec, heroData.CurrentLevel, heroData.CurrentExp, baseExpGained);
        bool hasLeveled = gain.Level > heroData.CurrentLevel;
        heroData.CurrentLevel = gain.Level;
        heroData.CurrentExp = gain.Exp;
        if (gain.Level >= spec.MaxLevel)
        {
            HeroMaxLevelEventController.UpdateHeroMaxLevelEventProgress(heroData);
            Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.MaxLevelHeroCount, 1);
        }

        if (hasLeveled) StatProcedure.Refresh(heroData);
        heroData.Actor?.InnHeadEvent.NotificationEffectManager.Create(hasLeveled ? NotificationEffectType.LevelUp : NotificationEffectType.GainExp);
        return gain.Needs;
    }

    /// <summary>0 when the table knows no next level.</summary>
    public static long BaseExpNeededToLevelUp(HeroData heroData) => Game.LevelUp.GetExp(heroData.HeroSpec.Grade, heroData.CurrentLevel + 1)?.Exp ?? 0;

    public static void ForceToLevelUp(HeroData heroData)
    {
        if (heroData.CurrentLevel >= heroData.HeroSpec.MaxLevel)
            throw new InvalidOperationException("Cannot force to level up hero who already in max level.");
        heroData.CurrentLevel++;
        heroData.CurrentExp = 0;
    }

    private static void PutIntoSlot(HeroData hero, ItemInstance item, int slot)
    {
        hero.Equipments[slot] = item;
        item.OwnerHeroInstanceId = hero.InstanceID;
        item.EquippedSlotIndex = slot;
    }
}
