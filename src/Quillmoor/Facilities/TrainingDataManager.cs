namespace Quillmoor;

[Awaits("Facilities")]
public sealed class TrainingDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    /// <summary>Where in the room the hero practises; 0 also for one who is not shown.</summary>
    public int GetTrainingLineIndex(HeroData hero) => 0;

    /// <summary>The body that the first of the two shown trainees strikes at.</summary>
    public HeroActor? trainee1target => null;

    public HeroActor? trainee2target => null;

    public List<HeroTrainingInfo> GetTrainingInfoList() => [];
}
