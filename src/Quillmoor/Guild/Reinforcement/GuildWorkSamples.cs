/*
 * Makes up one work on the warehouse, with seven helpers, for trying out the popups. Finished
 * gives the result of that work, and Running turns the same helpers into the status of a work in
 * progress, so both show the same people and points. Each read builds new objects from the game's
 * specs and the player's heroes, which must be loaded by then.
 */
namespace Quillmoor;

/// <summary>What the samples of the popups about a work show.</summary>
internal static class GuildWorkSamples
{
    private const GuildFloorType Floor = GuildFloorType.Warehouse;
    private const int Level = 7;

    private static readonly string[] Names = ["Marigold", "Fernby", "Thistleworth", "Oatley", "Plumpot", "Kettlecombe", "Ivydale"];

    public static GuildReinforceSpec Spec => GuildReinforceProcedure.Specs.FindByFloorTypeAndLevel(Floor, Level)!;

    public static GuildReinforceCompleteInfo Finished =>
        new() { FloorType = Floor, FloorLevel = Level, ParticipatedUserInfos = [.. Names.Select(Worker)] };

    public static GuildFloorStatusInfo Running => new()
    {
        FloorType = Floor,
        Level = Level,
        IsReinforcing = true,
        ReinforceUserInfos = Finished.ParticipatedUserInfos.ConvertAll(user => new GuildReinforceShortUserInfo
        {
            UserName = user.UserName,
            Mascot = user.Mascot,
            AccelerationCount = user.AccelerationCount,
            ReinforcePoint = user.ReinforcePoint,
            ReinforceSpeed = user.ReinforceSpeed,
            LastPointUpdatedTime = TimeManager.Now,
            CompletedTime = UTCDateTime.MaxValue,
        }),
    };

    private static GuildReinforceDetailUserInfo Worker(string name, int index)
    {
        List<HeroSpec> kinds = Game.HeroSpec.CollectableHeroSpecs;
        // Spreads the mascots over the whole list: with 70 kinds, helper 3 gets 3 * 70 / 7 = 30
        // and the last one 60.
        HeroSpec mascot = kinds[index * kinds.Count / Names.Length];
        // Helper 0 has the player's own ID, so the popups find the player among them. Points fall
        // from 31,000 to 15,500 and on, speeds from 24.5 to 6.5, and helpers 2 and 5 are top
        // accelerators.
        return new()
        {
            UserID = GuildReinforceProcedure.PlayerId + index,
            UserName = name,
            Mascot = new() { SetID = mascot.SetID, Grade = mascot.Grade },
            FloorType = Floor,
            AccelerationCount = index % 3,
            TopAccelerator = index % 3 == 2,
            ReinforcePoint = 31_000f / (index + 1),
            ReinforceSpeed = 24.5f - index * 3,
            Heroes = [.. Game.PlayerData.HeroManager.AllHiredHeroes.Take(3).Select(hero => hero.ToHeroInfo())],
        };
    }
}
