namespace Quillmoor;

public sealed class PolicyAgreementStorage : NewMarkLocalStorageBase<bool>
{
    protected override string SavePath => LocalFile.PathOf("policyagreement.dat");
}

/// <summary>Whether the player of this device has agreed to the house rules.</summary>
public sealed class PolicyAgreementControl
{
    private readonly PolicyAgreementStorage localStorage = new();

    public PolicyAgreementControl() => localStorage.Load();

    /// <summary>Only a deployment that has rules to agree to asks for them.</summary>
    public bool AlreadyAgreed() => !ClientConstants.AsksForAgreement || localStorage.Has(true);

    public void RequestAgreement(Action callback) => UiWinPolicyAgreement.Create(() =>
    {
        OnAgreed();
        callback();
    });

    public void OnAgreed() => localStorage.Add(true);
}
