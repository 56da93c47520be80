// Pools and singletons belong to one running game, so tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
