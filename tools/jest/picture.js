// Tests never look at a picture, and Jest finds none of the sizes that phones choose from.
module.exports = 1;
