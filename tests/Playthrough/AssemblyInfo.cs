[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework(SharedRunFramework.Name, "Playthrough")]
