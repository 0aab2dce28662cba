using Kestrom.Engine.Serialize;

namespace Quillmoor.Server.Players;

/// <summary>Gives a record of which something could not be read what nobody can do without.</summary>
internal static class Essentials
{
    /// <summary>False if something is missing that no version of the game has ever left out.</summary>
    /// <param name="id">Under which it is saved, and which most records repeat.</param>
    public static bool AreIn<T>(long id, T record) where T : class => record switch
    {
        HeroInfo hero => hero is { UniqueName: not null, EquipmentsPacked: not null } && hero.InstanceID == id,
        ItemInfo item => item.Id == id,
        _ when Holes.AreIn(record) => false,
        Letter letter => letter.View.ID == id,
        Guild guild => guild.Id == id,
        _ => true,
    };

    /// <param name="id">Under which it is saved.</param>
    public static void Restore(long id, object record)
    {
        switch (record)
        {
            case HeroInfo hero:
                hero.InstanceID = id;
                Restore(hero);
                break;
            case ItemInfo item:
                item.Id = id;
                Restore(item);
                break;
            case Letter letter:
                letter.View.ID = id;
                // Nobody may miss a gift because its date is lost.
                if (letter.View.ExpireTime == UTCDateTime.MinValue) letter.View.ExpireTime = UTCDateTime.MaxValue;
                break;
            case ArenaRecord { Party.Heroes: { } party }:
                Array.ForEach(party, Restore);
                break;
            case HonorWinner winner:
                Array.ForEach(winner.Party, Restore);
                break;
            case Guild guild:
                guild.Id = id;
                guild.Members.RemoveAll(member => member.UserId == 0);
                break;
        }
    }

    private static void Restore(HeroInfo hero)
    {
        hero.CurrentLevel = Math.Max(hero.CurrentLevel, 1);
        hero.HeroSkill = new() { SkillLevel = hero.HeroSkill?.SkillLevel ?? 0 };
        while (hero.EquipmentsPacked.Count < (int)ItemSlotType.MAX) hero.EquipmentsPacked.Add(null!);
        foreach (ItemInfo? worn in hero.EquipmentsPacked)
        {
            if (worn is not null) Restore(worn);
        }
    }

    private static void Restore(ItemInfo item)
    {
        if (item.InnerGrade == ItemInnerGrade.Invalid) item.InnerGrade = ItemInnerGrade.Grade1;
        if (item.StackCount == 0) item.StackCount = 1;
    }
}
