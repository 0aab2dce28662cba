[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework(SharedRunFramework.Name, "Playthrough")]
[assembly: TestCollectionOrderer("Playthrough.LongestFirst", "Playthrough")]
