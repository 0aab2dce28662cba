/*
 * Counts, for three preset accounts, how many of the things a player could give up would raise a
 * question first. Each preset gets a game of its own. Count reads the static Game.PlayerData, so
 * it has to run after EnterAs and while that game still lives. The rules are only asked about each
 * thing; nothing is sold or refined here.
 */
using Quillmoor.Tests;
using static System.FormattableString;

namespace Quillmoor.Bench;

/// <summary>Of all that the players of the ready-made accounts can give up, each thing alone: how often they are asked before it is gone.</summary>
internal static class QuestionsBench
{
    public static void Run()
    {
        foreach (string preset in (string[])["new", "mid", "late"])
        {
            using PlayedGame game = new();
            game.StartOn("device");
            PlayedGame.EnterAs(preset);
            Console.WriteLine($"  {preset}: times, questions");
            Count();
        }
    }

    private static void Count()
    {
        List<HeroData> heroes = Game.PlayerData.HeroManager.AllHiredHeroes;
        List<HeroData> free = heroes.FindAll(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing) && !hero.IsLocked);
        List<ItemInstance> bag = Game.PlayerData.InventoryData.EquipItemList;
        List<ItemInstance> stacks = Game.PlayerData.InventoryData.MiscItemList.FindAll(item => !item.IsQuestItem);
        // The bag and what the heroes wear; OfType leaves out slots that hold null.
        IEnumerable<ItemInstance> gear = bag.Concat(heroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>());
        int questions = 0;

        Print("selling or dismantling a piece", bag, PreciousRules.IsPrecious);
        Print("selling from a stack", stacks, PreciousRules.IsPrecious);
        Print("a farewell", free, _ => true);
        Print("a Skill Up", free.Where(hero => heroes.Exists(other => UiWinTrainingRoomSkillEnhanceTab.IsKin(hero, other))),
            PreciousRules.IsPrecious);
        Print("refining with a weak catalyst", gear, piece => PreciousRules.IsRisky(piece, Rarity.Grade1));
        Print("refining with the best catalyst", gear, piece => PreciousRules.IsRisky(piece, Rarity.Grade5));
        // The 16 characters and the width of 28 end at column 44, like the 32 + 6 + 6 of the rows.
        Console.WriteLine(Invariant($"    questions in all{questions,28}"));

        // Adds to the sum of the enclosing method, so the total must be printed after the last
        // call. A piece in the bag is asked about in three rows and can add three questions.
        void Print<T>(string what, IEnumerable<T> times, Func<T, bool> asks)
        {
            List<T> all = [.. times];
            int asked = all.Count(asks);
            questions += asked;
            Console.WriteLine(Invariant($"    {what,-32}{all.Count,6}{asked,6}"));
        }
    }
}
