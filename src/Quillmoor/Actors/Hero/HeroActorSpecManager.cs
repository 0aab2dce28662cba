/*
 * Goes through the table's rows once, at construction, fills in each row's derived list of sounds
 * and indexes the row by ActorUniqueName. FindByName is then a plain lookup that gives null for an
 * unknown name.
 */
namespace Quillmoor;

/// <summary>The kinds of bodies. Of two rows with one name the later holds.</summary>
public sealed class HeroActorSpecManager : ClientTable<HeroActorSpec>
{
    private readonly Dictionary<string, HeroActorSpec> actorNameMap = [];

    public HeroActorSpecManager() : base(ClientConstants.SpecName_HeroActorSpec)
    {
        foreach (HeroActorSpec row in SpecList)
        {
            row.SoundNames =
                [row.WalkSoundR, row.WalkSoundL, row.RunSoundR, row.RunSoundL, row.SitSound, row.StandUpSoundR, row.StandUpSoundL, row.DownSound];
            row.SoundCount = row.SoundNames.Length;
            actorNameMap[row.ActorUniqueName] = row;
        }
    }

    public HeroActorSpec? FindByName(string uniqueName) => actorNameMap.GetValueOrDefault(uniqueName);
}
