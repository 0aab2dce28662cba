namespace Quillmoor;

/// <summary>A saved party: a formation and the heroes on its positions.</summary>
public sealed class Party(long instanceID, Dictionary<int, HeroData> heroes, int formationSpecID)
{
    /// <summary>0 while the server doesn't know it.</summary>
    public long InstanceID { get; } = instanceID;

    public int SpecID { get; private set; } = formationSpecID;

    /// <summary>By position in the formation, from 1.</summary>
    public Dictionary<int, HeroData> Heroes { get; private set; } = heroes;

    public FormationSpec? Spec => Game.FormationSpecManager.FindByIndex(SpecID);

    public Dictionary<int, long> HeroInstanceIDs => Heroes.ToDictionary(member => member.Key, member => member.Value.InstanceID);

    public void SetSpecID(int id) => SpecID = id;

    /// <param name="map">None empties the party.</param>
    public void SetHeroes(Dictionary<int, HeroData>? map)
    {
        if (map is null) Heroes.Clear();
        else Heroes = map;
    }

    /// <summary>0 for a hero who is not in the party.</summary>
    public int PositionOf(long heroID) => Heroes.FirstOrDefault(member => member.Value.InstanceID == heroID).Key;
}
