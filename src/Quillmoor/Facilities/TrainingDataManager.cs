namespace Quillmoor;

[Awaits("Facilities")]
public sealed class TrainingDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
