namespace Quillmoor;

[Awaits("Quests")]
public sealed class PubRequestDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void SetNewIcon() { }

    /// <summary>Whether the current emergency request still lacks taps on heroes.</summary>
    public bool NeedsTapOnHero() => false;
}
