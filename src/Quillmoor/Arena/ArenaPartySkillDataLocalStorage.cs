namespace Quillmoor;

/// <summary>The arena skills of the signed-in account's parties, in a file that is written at every change.</summary>
public sealed class ArenaPartySkillDataLocalStorage
{
    private Dictionary<int, ArenaPartySkillData> data = [];

    public string SavePath => LocalFile.PathForAccount("arena_party_skill_data");

    public Dictionary<int, ArenaPartySkillData> GetDataList() => data;

    public void Load() => data = LocalFile.Read<Dictionary<int, ArenaPartySkillData>>(SavePath) ?? data;

    public void Write() => LocalFile.Write(SavePath, data);

    public void Set(ArenaPartySkillData newData)
    {
        data[newData.PartyIndex] = newData;
        Write();
    }

    public void Remove(ArenaPartySkillData newData)
    {
        if (data.Remove(newData.PartyIndex)) Write();
    }

    public void RemoveAll()
    {
        data.Clear();
        Write();
    }
}
