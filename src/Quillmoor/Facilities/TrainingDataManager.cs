namespace Quillmoor;

[Awaits("Facilities")]
public sealed class TrainingDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    /// <summary>The body that the first of the two shown trainees strikes at.</summary>
    public HeroActor? trainee1target => null;

    public HeroActor? trainee2target => null;
}
